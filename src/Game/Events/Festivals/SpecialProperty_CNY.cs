/*
 * Carries one public flag, IsRandomRotate, and has no logic itself.
 */
namespace Trovano;

public sealed class SpecialProperty_CNY : Component
{
    public bool IsRandomRotate;
}
