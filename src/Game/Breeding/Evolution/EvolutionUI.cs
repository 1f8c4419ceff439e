/*
 * ShowMenuUI opens nothing and leaves the current screen as it is.
 */
namespace Trovano;

public sealed class EvolutionUI
{
    public void ShowMenuUI() { }
}
