/*
 * Answers with empty texts and no icon, whatever the level or facing.
 */
namespace Trovano;

public sealed class DecorationData
{
    public string GetNameKey() => "";
    public string GetUnlockedDesc() => "";
    public string GetEnclosureDecorationDesc() => "";
    public string? GetIconSprite(int level, DecorationSelectType facing) => null;
}
