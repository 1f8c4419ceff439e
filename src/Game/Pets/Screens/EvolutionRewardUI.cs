/*
 * Shows a new egg on a podium and leads on to the main page. Init has to follow the opening: it
 * names the pet whose egg the film shows, and reports it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that shows a new egg.</summary>
public sealed class EvolutionRewardUI : EvolutionPageUI
{
    Film egg = null!;

    [Template("Ostrix/Prefabs/UI/EvolutionRewardUI")]
    static GameObject Build() => Panel<EvolutionRewardUI>("petNewEgg", Hue.Gold, 580, 700, static ui =>
    [
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -30, 440, 440),
        Film.Of("Egg", 340, setup: static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 200)).At(Top, 0, -76).Is(out ui.egg),
        Kit.Text("Text", "", Theme.Head.At(28), wraps: true).Term("petNewEggText").Wide(Bottom, 160, 100, 40, 40),
        Kit.Button("Go", Hue.Green, "", style: Theme.Big).Term("badgeGo").Main().At(Bottom, 0, 36, 340, 108).OnClick(ui, static u => u.Go()),
    ]);

    public void Init(string animalId)
    {
        // Age 0 is the egg, whatever stage the pet has in the data.
        egg.Show(() => PetAge.Build(animalId, 0));
        Report.Event(ThinkingDataEvolutionConstants.EVENT_PETTING,
            (ThinkingDataEvolutionConstants.PK_EVOLUTION, animalId + ThinkingDataEvolutionConstants.PV_EGG));
    }

    void Go()
    {
        // This window closes first, so that it doesn't stay open together with the menu.
        Close();
        Pets.ui.ShowMenuUI();
    }
}
