/*
 * Shows babies one at a time on a screen that is used again for the next one. BreedingManagerUI
 * opens it and calls Present, which fills in the texts and starts the Birth routine. The button
 * calls Close, which only reports the tap; the waiting sequence then presents the next baby or
 * calls Leave. The parts are made by Build, which must have run before Present.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The screen that shows a new baby: a heart beats and bursts, and the baby hops out of it.</summary>
public sealed class BirthScreen : WindowScreen
{
    /// <summary>
    /// Sizes aside, these are seconds: a beat grows for 0.175 and shrinks for 0.325, so the baby
    /// appears after two beats, or 1 second.
    /// </summary>
    const float BabySize = 880, Heartbeat = 0.5f, BarkAfter = 1.5f;
    const int Beats = 2;

    public GameObject? options, heart, confetti, drawer;
    public Film? baby;
    public Text? header, completeBabyName, along, forEver;

    /// <summary>
    /// True from the moment the baby is shown until the player's tap is accepted, so one baby takes
    /// one tap.
    /// </summary>
    bool isReady;

    [Template("Ostrix/Prefabs/UI/BirthScreen")]
    static GameObject Build() => Stage<BirthScreen>(Hue.Teal, [], 700, static ui =>
    [
        Kit.Box("Confetti").Fill().And<Confetti>(static c => c.Pieces = 90).Is(out ui.confetti),
        Kit.Text("Header", "", Theme.Hero.At(66) with { Arc = 1500 }).BestFit().Term("breedingWelcome").At(Top, 0, -110, 680, 92).Is(out ui.header),
        Film.Of("Baby", BabySize, setup: static f => (f.Podium, f.TurnedDegrees, f.Enlarged) = (Hue.Teal, 206, 1)).At(Bottom, 0, 313).Is(out ui.baby),
        Kit.Icon("Heart", "heart", 300).At(Bottom, 0, 600).Is(out ui.heart),
    ], static ui => Pages.Drawer(462,
        Kit.Text("Name", "", Theme.Head.At(40)).BestFit().Wide(Top, -34, 52, 40, 40).Is(out ui.completeBabyName),
        Skill("lasso", "babyAlong", out ui.along).Wide(Top, -96, 92, 30, 30), Skill("star", "babyForEver", out ui.forEver).Wide(Top, -196, 92, 30, 30),
        Kit.Box("Options").Fill().Is(out ui.options).With(Pages.Footer(
            Kit.Button("Welcome", Hue.Green, "", style: Theme.Big.At(42)).Term("breedingTakeHome").OnClick(ui, static u => u.Close()),
            right: Kit.RoundButton("button_Share", Hue.Blue, "share").OnClick(ui, static u => u.UIResponse_Share()), width: 360))).Is(out ui.drawer));

    /// <summary>A row that tells what the baby does for the player. The animal's page in the zoo uses the same text.</summary>
    internal static GameObject Skill(string icon, string term, out Text? told) => Kit.Panel(icon, Look.Well, radius: 22).And<ReadsInOrder>().With(
        Kit.Icon("Icon", icon, 62).At(Left, 16, 2),
        Kit.Text("When", "", Theme.Small.At(21), Left).Term(term).BestFit().Wide(Top, -8, 28, 96, 16),
        Kit.Text("What", "", Theme.Head.At(26), Left, wraps: true).BestFit().Fill(96, 36, 16, 6).Is(out told));

    public void Present(AnimalVariantMetaBase variant)
    {
        // The routine of the previous baby may still be waiting to bark; it would go on beside the
        // new one.
        StopRoutines();
        // The path follows the names given in Build, so renaming the footer or the button there
        // breaks this line.
        if (!OnlineParameter.ShareEnable()) options!.Find("Footer/button_Share")!.On = false;
        completeBabyName!.Value = Texts.Format("breedingBabyTitle", variant.Name);
        along!.Value = InfoViewBabyAnimal.Describe(SpeciesBook.SkillsOfBaby(variant.id), variant.area);
        // Lasting skills exist only on AnimalVariantMeta; another kind of variant is described
        // with an empty list.
        forEver!.Value = InfoViewBabyAnimal.Describe((variant as AnimalVariantMeta)?.babyPassiveUpgradeModifiers ?? [], variant.area);
        Run(Birth(variant));
    }

    Steps Birth(AnimalVariantMetaBase variant)
    {
        isReady = false;
        Show(born: false);
        for (int i = 0; i < Beats; i++)
        {
            yield return All(Auto.ScaleTo(heart!, new(1.25f), Heartbeat * 0.35f, Ease.CubeOut));
            yield return All(Auto.ScaleTo(heart!, Vector3.One, Heartbeat * 0.65f, Ease.CubeOut));
        }
        AudioGlobal.BreedingComplete();
        Show(born: true);
        baby!.Show(() => AnimalLook.BuildBaby(variant.genusName.Name, variant.id).And<HopsForJoy>());
        // Set before the wait for the bark, so the player can go on without hearing it.
        isReady = true;
        yield return RealSeconds(BarkAfter);
        AudioGlobal.Bark(Object, variant.genusName, variant.id, 100, isSad: false, isBaby: true);
    }

    void Show(bool born)
    {
        // The options lie inside the drawer but are switched on their own too, because Close turns
        // them off and the next baby needs them back.
        foreach (var part in (ReadOnlySpan<GameObject?>)[options, confetti, drawer, header!.Object, baby!.Object]) part!.On = born;
        heart!.On = !born;
    }

    /// <summary>Ignores a tap that comes before the baby was seen. After that the next baby is shown.</summary>
    public override void Close()
    {
        if (GM.Instance.gameState != GameState.Zoo) Leave();
        if (!isReady || IsClosing) return;
        // Cleared before the tap is reported, so a second tap is ignored and cannot skip the next
        // baby. Hiding the options also blocks sharing in between.
        isReady = options!.On = false;
        BreedingManagerUI.Instance.UIResponse_BreedingCompleteContinue();
    }

    /// <summary>Closes the screen after the last baby.</summary>
    internal void Leave() => base.Close();

    public void UIResponse_Share()
    {
        if (options!.On) Run(ShareManager.Instance.ShareScreen("hatshare.png", completeBabyName!.Value, ShareManager.ShareType.breeding, [options]));
    }
}
