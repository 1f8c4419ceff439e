namespace Trovano;

sealed class ModelScenes : RideScenes
{
    /// <summary>An animal as bosses and prizes are shown: it is alive and faces the player.</summary>
    [Scene]
    void OnAScreen() => Ride(6, static () =>
    {
        var screen = Kit.Screen("Boss");
        UIController.Instance.uiAnim!.Object.Add(screen);
        var view = Kit.Box("Model").At(Anchor.Centre, 0, -160, 10, 10).And<AnimalModelRefresh>();
        screen.Add(view);
        view.LocalPosition = view.LocalPosition with { Z = -60 };
        var model = view.Get<AnimalModelRefresh>()!;
        model.RefreshAnimalModel("elephant0", "", 90);
        model.SetEulerY(150);
    });
}
