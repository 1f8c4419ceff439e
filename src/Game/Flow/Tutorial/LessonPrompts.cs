using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows the player what to do next: a hand and a few words. The lesson tells an animator to go on from stage to stage.</summary>
public sealed class LessonPrompts : Component
{
    /// <summary>The prompt of each stage. In stages with an empty name nothing is shown.</summary>
    static readonly string[] shown = ["Hold", "LetGo", "", "Touch", "KeepHolding", "LetGo", "", "Touch", "KeepHolding", "Drag", "Tame", ""];

    public GameObject[] Prompts = [];

    /// <summary>The height of the words, below the horizon. Above it the names of the gates come towards the rider.</summary>
    const float Words = -262;

    /// <summary>Stands above the first prompt when the player has to begin again, and says what went wrong.</summary>
    public Text Why = null!;

    Animator? stages;
    string? current;

    [Template("HUD/Lesson")]
    static GameObject Build()
    {
        GameObject[] prompts =
        [
            Gesture("Hold", "lessonHold", Press.Held, Kit.Box("Ring").At(Centre, 0, 0, 150, 150).And<RingBar>(static r => (r.Width, r.Part) = (22, 0))),
            Gesture("LetGo", "lessonLetGo", Press.Lifted),
            Gesture("Touch", "lessonTouch", Press.Tapped),
            Gesture("KeepHolding", "lessonKeepHolding", Press.Held),
            Gesture("Drag", "lessonDrag", Press.Dragged),
            Gesture("Tame", "lessonTame", Press.Held),
        ];
        var why = Kit.Text("Why", "", Theme.Label.At(36), wraps: true).BestFit().At(Top, 0, -150, 620, 96).Hidden();
        return Kit.Box("Lesson").Fill().Hidden().And<Animator>(static a => (a.Controller, a.RealTime) = (Stages(), true))
            .And<LessonPrompts>(p => (p.Prompts, p.Why) = (prompts, why.Get<Text>()!)).With(prompts).With(why);
    }

    static GameObject Gesture(string name, string term, Press press, GameObject? ring = null) => Kit.Box(name).Fill().With(
        Kit.Text("Text", "", Theme.Hero.At(62)).BestFit().Term(term).And<KeyWords>().At(Top, 0, Words, 660, 84).And<Breathing>(static b => b.Swell = 0.035f),
        // To the right, where the hand hides neither the rider nor the animal he wants to catch, and below the heart that fills while he holds. Dragging
        // needs the whole width.
        Kit.Box("Spot").At(Bottom, press == Press.Dragged ? 0 : 200, press == Press.Dragged ? 160 : 190, 0, 0)
            .With(ring, Kit.Box("Hand").At(Centre, 0, 0, 100, 100).And<PressingHand>(h => h.Press = press))).Hidden();

    static AnimatorController Stages()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        var still = new Clip("still", 0);
        for (int i = 0; i < shown.Length; i++) layer.State($"{i}", still);
        layer.State("hidden", still);
        for (int i = 1; i < shown.Length; i++) layer.Then($"{i - 1}", "advance", $"{i}", blend: 0);
        layer.On("restart", "0", blend: 0).On("cancel", "hidden", blend: 0);
        return controller;
    }

    public override void OnCreate() => stages = Get<Animator>();

    public override void OnUpdate()
    {
        if (stages?.State().Name is not { } stage || stage == current) return;
        current = stage;
        string wanted = int.TryParse(stage, out int number) ? shown[number] : "";
        foreach (var prompt in Prompts) prompt.On = prompt.Name == wanted;
        Why.Object.On = wanted == "Hold" && Why.Value != "";
    }
}
