using static Engine.Anchor;
using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

/// <summary>
/// Shows an effect that lasts: what it does, and for how long. Right after the turn the player may watch one film to replace it with another turn.
/// </summary>
sealed class LuckyDrawResultsUI : WindowScreen
{
    Image effectIcon = null!;
    Text effectDescribe = null!, effectDurationText = null!;
    GameObject Button_another = null!, ok = null!;
    bool isFresh;

    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    [Template("Ostrix/Prefabs/UI/LuckyDrawSystem/LuckyDrawResults")]
    static GameObject Build() => Panel<LuckyDrawResultsUI>("luckYours", Hue.Gold, 620, 720, static ui =>
    [
        Kit.Showcase(Hue.Violet, 300, Kit.Icon("Icon", "", 210).At(Centre).And<Entrance>().Is(out ui.effectIcon)),
        Kit.Text("Effect", "", Theme.Head.At(34), wraps: true).BestFit().Wide(Top, -386, 96, 40, 40).Is(out ui.effectDescribe),
        Kit.Text("Time", "", Theme.Body.At(28)).Wide(Top, -490, 40, 40, 40).Is(out ui.effectDurationText),
        FilmButton.Build("Again", style: Theme.Label.At(30), tells: true).Term("luckAgain").At(Bottom, -140, 36, 256, 104)
            .OnClick(ui, static u => u.AnotherLuckyDraw()).Is(out ui.Button_another).Hidden(),
        Kit.Button("Done", Hue.Green, "", style: Theme.Big.At(38)).Main().Term("ok").At(Bottom, 0, 36, 256, 104)
            .OnClick(ui, static u => u.DetermineButton()).Is(out ui.ok),
    ]);

    /// <param name="isFresh">True if it has just been won.</param>
    public void RefreshView(LuckyDrawData row, bool isFresh)
    {
        this.isFresh = isFresh;
        LuckyWheel.Show(effectIcon, row);
        effectDescribe.Value = row.EffectText;
        OnUpdate();
        if (isFresh) AudioGlobal.UINewAnimalCollected();
    }

    public override void OnUpdate()
    {
        int left = Luck.GameData.BuffSecondsLeft;
        if (left < 0) Close();
        effectDurationText.Value = Texts.Format("luckLasts", OstrixGameUtils.GetMS(left));
        bool mayTurnAgain = isFresh && Luck.ActiveAdType != LuckyDrawAdType.RetrieveVideo && AdManager.Instance.IsVideoAdReady();
        if (mayTurnAgain == Button_another.On) return;
        Button_another.On = mayTurnAgain;
        ok.At(Bottom, mayTurnAgain ? 140 : 0, 36, 256, 104);
    }

    void AnotherLuckyDraw() => AdManager.Instance.GiveForVideo("re_gacha", () =>
    {
        Close();
        Luck.SetLuckdrawResult(false, LuckyDrawAdType.RetrieveVideo);
    });

    /// <summary>Closes the wheel so that the player can ride with his luck.</summary>
    void DetermineButton()
    {
        Close();
        Luck.ExitLuckdrawPart();
        Report.Event(Names.BUFF, (Names.CLOSE, Names.GET));
    }
}
