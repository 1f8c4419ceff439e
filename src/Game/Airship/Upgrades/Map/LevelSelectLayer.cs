using static Engine.Anchor;

namespace Trovano;

/// <summary>The parent of the map over the zoo, and the bar over the deck that says what a new level brings.</summary>
static class LevelSelectLayer
{
    [Template("HUD/Zoo/levelSelect")]
    static GameObject Build() => Kit.Box("levelSelect").Fill().With(
        Kit.Box("Map").Fill().And<CanvasGroup>(),
        Kit.Panel("upgradeBar", Look.Ribbon, Hue.Gold).At(Top, 0, -150, 580, 96).With(
            Kit.Text("Text", "", Theme.Title.At(38).On(Hue.Gold)).Fill(26, 0, 26, 6)).Hidden());
}
