/*
 * Announces new tickets and offers to use them at once. RefreshView has to be called to set the
 * number and to choose between one button and two; OnUseClick then leads on to the wheel. While
 * the guide is due, a hint points to the use button here and another follows on the wheel.
 */
using static Engine.Anchor;
using Keys = Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

/// <summary>Tells the player that he has received tickets for the wheel.</summary>
sealed class LuckyDrawTicketUI : WindowScreen
{
    Text number = null!;
    GameObject useButton = null!, okButton = null!;

    [Template("Ostrix/Prefabs/UI/LuckyDrawSystem/LuckyDrawTicketUI")]
    static GameObject Build() => Panel<LuckyDrawTicketUI>("luckTicket", Hue.Gold, 600, 640, static ui =>
    [
        Kit.Showcase(Hue.Violet, 280,
            Kit.Icon("Icon", "ticketLucky", 200).At(Centre, 0, 14), Kit.Text("Number", "", Theme.Big.At(48)).Wide(Bottom, 10, 60, 20, 20).Is(out ui.number)),
        Kit.Text("Words", "", Theme.Body.At(28), wraps: true).Term("luckTicketFor").BestFit().Wide(Top, -366, 90, 44, 44),
        Kit.Button("Later", Hue.Pale, "", style: Theme.Label.At(30)).Term("ok").At(Bottom, -136, 36, 240, 100)
            .OnClick(ui, static u => u.Close()).Is(out ui.okButton),
        Kit.Button("Use", Hue.Green, "", "wheel", style: Theme.Label.At(32)).Main().Term("luckTurn").At(Bottom, 136, 36, 240, 100)
            .OnClick(ui, static u => u.OnUseClick()).Is(out ui.useButton),
    ]);

    /// <summary>Shows the number of tickets. They can't be used while the effect of the last turn lasts.</summary>
    public void RefreshView(int count)
    {
        number.Value = $"x{count}";
        // Where no turn is possible now, only the ok button remains, and it moves from -136 to the
        // middle.
        useButton.On = LuckyDrawManager.Instance.IsCanDraw();
        if (!useButton.On) okButton.At(Bottom, 0, 36, 240, 100);
        else if (IsGuideDue) TutorialTextBox.Show(Keys.RouletteTicketGo);
    }

    /// <summary>True until the player has used his first ticket.</summary>
    static bool IsGuideDue => LuckyDrawManager.Instance.GameData.IsNeedGuide;

    public override void Close()
    {
        // Both buttons close through here, so the hint goes away whichever the player takes.
        TutorialTextBox.Hide(Keys.RouletteTicketGo);
        base.Close();
    }

    internal void OnUseClick()
    {
        // Closes first, so that this window and its hint are gone before the wheel opens and the
        // next hint appears.
        Close();
        LuckyDrawManager.Instance.OpenLuckyDraw();
        // The flag is still set here, because only the turn with a ticket clears it in
        // LuckyDrawMainUI.
        if (IsGuideDue) TutorialTextBox.Show(Keys.RouletteTicketSpin);
    }
}
