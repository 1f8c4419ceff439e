using static Engine.Anchor;

namespace Trovano;

/// <summary>A row for a full nest: the player can have its baby at once, or send the pair away.</summary>
public sealed class EndGamePenFullItemUI : Component
{
    const float Height = 210, ButtonHeight = 84;

    public int breedingIndex;
    public NestView nest = null!;
    public GameObject cancelButton = null!, adOptionsObj = null!;

    static BreedingManager Breeding => BreedingManager.Instance;

    public static EndGamePenFullItemUI Build(int index)
    {
        var row = Kit.Panel($"Nest{index}", Look.Card, radius: 28).Sized(0, Height);
        var ui = row.Add<EndGamePenFullItemUI>();
        ui.breedingIndex = index;
        var nest = NestView.Build("Nest", buttonsWidth: 4).Wide(Top, -10, 92, 10, 10);
        ui.nest = nest.Get<NestView>()!;
        ui.cancelButton = Kit.Button("BreedCancel", Hue.Red, "", style: Theme.Label.At(26)).Term("breedCancel").Leaves()
            .OnClick(ui, static u => u.UIResponse_BreedFullCancel());
        ui.adOptionsObj = BreedingFilm.Button().OnClick(ui, static u => BreedingFilm.Watch(u.breedingIndex, finishes: true));
        row.With(nest, Kit.Row("Choices", 10).Wide(Bottom, 12, ButtonHeight, 12, 12).With(
            ui.cancelButton, ui.adOptionsObj, ui.nest.SkipButton().OnClick(ui, static u => u.UIResponse_BreedFullSkip())));
        return ui;
    }

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        if (Breeding.breedingData.GetBreedingItem(breedingIndex) is not { } slot) return;
        nest.Show(breedingIndex);
        // A pair whose baby was born can't be sent away any more.
        nest.skip!.On = !slot.IsLost;
        cancelButton.On = slot.GetFastForwardCost() > 0 || slot.IsLost;
        int left = slot.GetBreedingTimeRemaining();
        adOptionsObj.On = left > 0 && left <= BreedingFilm.SecondsSaved && BreedingFilm.IsOffered;
    }

    void UIResponse_BreedFullSkip()
    {
        Breeding.breedingData.currentBreedingSkipIndex = breedingIndex;
        Breeding.UIResponse(BreedingManager.EndGameBreedingState.FastForwardBreeding);
        AudioGlobal.StartBreeding();
    }

    /// <summary>The pair may have been in the nest for hours. Its baby can also be born while the player is being asked.</summary>
    void UIResponse_BreedFullCancel() => OstrixDialogUI.ShowDialog("", Texts.Get("breedCancelAsk"), answer =>
    {
        if (answer == 0 && this.Alive && cancelButton.On) SendHome();
    }, Texts.Get("breedCancel"), Texts.Get("breedBack"));

    void SendHome()
    {
        Breeding.breedingData.currentBreedingCancelIndex = breedingIndex;
        Breeding.UIResponse(BreedingManager.EndGameBreedingState.CancelBreeding);
    }
}
