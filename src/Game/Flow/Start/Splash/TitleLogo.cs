using static Engine.Anchor;

namespace Trovano;

/// <summary>The game's name. It stands at the same place from the first picture until the zoo is entered.</summary>
static class TitleLogo
{
    public static GameObject Build() => Kit.Text("title_logo", "", Theme.Hero.At(128) with { Arc = 900 }).Term("GameTitle").At(Centre, 0, 260, 700, 190);
}
