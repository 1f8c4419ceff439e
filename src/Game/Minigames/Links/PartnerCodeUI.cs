/*
 * Builds a link page with a code and a copy button beside it. The template is built with empty
 * text, and OnStart fills in the code; copying reads the code again from the package.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows a code that the player can type into a partner's game to get a present there.</summary>
sealed class PartnerCodeUI : LinkScreen
{
    [Template("Ostrix/Prefabs/UI/MediumEvents/PimboRewardPanel")]
    static GameObject Build() => Panel<PartnerCodeUI>("linkPartner", "balloon", "linkPartnerCode", Kit.Box("Code").With(
        Kit.Panel("Word", Look.Well, radius: 26).Fill(60, 16, 160, 16).With(Kit.Text("Text", "", Theme.Big.At(42)).BestFit().Fill(14, 0, 14, 0)),
        Kit.RoundButton("Copy", Hue.Blue, "scroll", 84).At(Right, -60, 0).OnClick(Copy)));

    static string Code => OstrixPackage.GetPartnerCode();

    /// <summary>
    /// The path repeats the names given in Build, so renaming a box there breaks this lookup.
    /// </summary>
    public override void OnStart() => Object.Find("Panel/Code/Word/Text")!.Get<Text>()!.Value = Code;

    static void Copy()
    {
        Application.Clipboard = Code;
        UIToast.ShowToast(Texts.Format("PvPIdCopied", Code));
    }

    protected override void Follow() => Application.OpenLink(GameLinks.Of(GameLinks.Partner));
}
