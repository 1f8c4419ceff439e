/*
 * Guards the links between the HUD and the code that uses it, which are strings and fields and so
 * fail only at run time. One test looks up paths, one looks for empty fields by reflection, and
 * one sends triggers to an animator of its own and notes the states it passes through.
 */
namespace Game.Tests.Flow;

/// <summary>The HUD consists of many screens under one animator, most of them hidden. The rules find them by their paths and states.</summary>
public class HudPartTests : FreshGame
{
    static readonly string[] paths =
    [
        "InputBlocker", "Zoo/info/UpgradesView", "Zoo/bar_bot", "Zoo/Ticket/DoublePassengersBar/Button", "MissionScreenStart/EverythingBelow/ZooButton",
        "Results/bar_bot/button_Share", "Results/bar_bot/Button_Resume", "Results/bar_top/rightSide/coinDisplay",
    ];

    /// <summary>
    /// The triggers of the HUD's table of ways are included automatically, so a new way is tested
    /// without a change here.
    /// </summary>
    static readonly string[] triggers =
        [UIController.animTriggerZooMissionsShow, UIController.animTriggerZooMissionsHide, .. HudStates.ways.Select(static way => way.Trigger)];

    /// <summary>
    /// Names that must turn up among the visited states. If one were renamed in the HUD alone,
    /// comparisons with the old name would silently never hold.
    /// </summary>
    static readonly HashSet<string?> statesThatAreRead =
    [
        "UI_menu", "UI_settings", "UI_zooLevelSelect", "UI_zooAnimalSelected", "UI_trader", "UI_gameOverMissions", "UI_gameOver", "UI_gameStart",
        "ShopActive", "ShopPrompt",
    ];

    public HudPartTests() => EnterTheZoo();

    static Animator Hud => UIController.Instance.uiAnim!;

    [Fact]
    public void Every_part_is_found_by_its_path_hidden_or_not()
    {
        var ui = UIController.Instance.Object;
        // Compares the last piece of the path with the name of what was found. A part that is not
        // found gives null and fails, with its path in the report.
        Assert.All(paths, path => Assert.Equal(path.Split('/')[^1], ui.Find("CANVAS/HUD/" + path)?.Name));
        // A path that leads nowhere must give null, or the checks above would prove little.
        Assert.Null(ui.Find("CANVAS/HUD/Zoo/bar_top/Hats"));
    }

    /// <summary>The screens assign these fields. Without this test nobody would notice a missing one.</summary>
    [Fact]
    public void Every_part_that_the_rules_reach_for_is_found()
    {
        Component[] reaching =
        [
            GM.Instance,
            UIController.Instance,
            UIControllerManager.Instance,
            EnergyManager.Instance,
            AnimalCaptureController.Instance,
            UIController.Instance.zoo!
        ];
        // Only public fields that can hold a game object or a component are looked at. The
        // comparison below is exact and in order, so it also fails when one of the listed
        // exceptions is filled after all.
        var missing = from component in reaching
                      from field in component.GetType().GetFields()
                      where field.FieldType.IsAssignableTo(typeof(GameObject)) || field.FieldType.IsAssignableTo(typeof(Component))
                      where field.GetValue(component) is null
                      select field.Name;
        // The first is only sold in China, and the others are made when they are first needed.
        Assert.Equal(
            [nameof(UIController.paidRevive), nameof(UIController.moreEffectObj),
                nameof(AnimalCaptureController.currentAnimal), nameof(AnimalCaptureController.heartParticles)],
            missing);
    }

    [Fact]
    public void Every_trigger_leads_somewhere_and_an_unknown_one_nowhere()
    {
        // An animator without screens, because these could set triggers of their own.
        var hud = Scene.Add<Animator>("hud", static a => a.Controller = Hud.Controller);
        var seen = new HashSet<string?>();
        foreach (string trigger in triggers)
        {
            // Leads to a different state first, because a trigger for the current state would
            // change nothing and look like a dead one. "menu" itself is therefore approached from
            // "settings".
            Do(() => hud.SetTrigger(trigger == "menu" ? "settings" : "menu"));
            Assert.True(Do(() => hud.SetTrigger(trigger)), trigger);
        }
        Assert.False(Do(() => hud.SetTrigger("nowhere")));

        foreach (string layer in (string[])[HudStates.Map, HudStates.Pen, HudStates.Shop, HudStates.ShopPrompt])
        {
            // Switching a layer on and off again must each change a state, which also leaves the
            // layer as it was for the next one.
            Assert.True(Do(() => hud.SetBool(layer, true)), layer);
            Assert.True(Do(() => hud.SetBool(layer, false)), layer);
        }
        // More states than these may be visited, but none of these may be missing.
        Assert.Superset(statesThatAreRead, seen);

        // Returns whether any layer changed its state within two frames of the action, and adds
        // the states reached to those seen. The earlier states are copied into an array first, so
        // the comparison is with the past and not with the present.
        bool Do(Action change)
        {
            var before = States();
            change();
            Frames(2);
            seen.UnionWith(States());
            return !before.SequenceEqual(States());
        }

        string?[] States() => [hud.State(0).Name, hud.State(1).Name, hud.State(2).Name];
    }
}
