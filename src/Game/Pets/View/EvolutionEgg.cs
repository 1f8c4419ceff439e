/*
 * Builds a pet's egg from two shells and drives it with an animator whose poses are computed in
 * code. Shake and Break only set triggers; MakeMoves defines how the states follow each other, and
 * Rock and Open move the egg and its halves. After Break, OnUpdate waits for the second breaking
 * clip and then calls the callback once, while the halves are still flying apart.
 */
namespace Trovano;

/// <summary>An egg in the colours of its pet. It rocks when it is touched, and breaks when the pet hatches.</summary>
public sealed class EvolutionEgg : Component
{
    const float RockSeconds = 0.7f, CrackSeconds = 1.4f, FallSeconds = 0.7f, Height = 2.6f;

    Animator anim = null!;
    /// <summary>
    /// True while no callback is due, so that OnUpdate does nothing before Break.
    /// </summary>
    bool animalShown = true;
    Action? onBreak;

    static readonly PerGame<AnimatorController> moves = new(MakeMoves);

    public static GameObject Build(string pet)
    {
        var colours = AnimalLook.FindSkin("", pet)!.Colours;
        var skin = new Skin("egg " + pet, [.. Enumerable.Range(0, Skin.Slots).Select(slot => (slot switch
        {
            (int)ThingColour.Red => colours.Main, (int)ThingColour.Yellow => colours.Mark ?? colours.Accent, _ => colours.Belly,
        } ?? new(Colour.White)).Colour.WithAlpha(0))]);
        // Open finds the halves by position, so the bottom has to stay the first child.
        var egg = new GameObject("egg").With(Shell("eggBottom"), Shell("eggTop"));
        egg.LocalScale = new(Height / 2.4f);
        egg.Add<Animator>(static a => a.Controller = moves.Value);
        return egg.And<EvolutionEgg>(e => e.anim = egg.Get<Animator>()!);

        GameObject Shell(string prop) => Scenery.Build(ShipParts.Place, "sky", prop).Set<MeshRenderer>(r => r.Skin = skin);
    }

    static AnimatorController MakeMoves()
    {
        var controller = new AnimatorController();
        var layer = controller.Layer();
        layer.State("idle", new("Idle", 3, true)
        {
            Pose = static (egg, seconds, _) => Rock(egg, 3 * MathF.Max(0, Wave.Sin(seconds / 3)) * Wave.Sin(seconds * 2))
        });
        // The swing starts at up to 16 degrees and fades to 0 by the end, so the return to idle
        // has no jump.
        layer.State("shake", new("Shake", RockSeconds)
        {
            Pose = static (egg, seconds, _) => Rock(egg, 16 * (1 - seconds / RockSeconds) * Wave.Sin(seconds * 4))
        });
        layer.State("break1", new("Break1", CrackSeconds) { Pose = static (egg, seconds, _) =>
        {
            Rock(egg, 14 * seconds / CrackSeconds * Wave.Sin(seconds * 6));
            // Opens in four jumps, not smoothly: after 0.7 of 1.4 seconds the way is 0.06, and at
            // the end 0.12, where the next clip takes over.
            Open(egg, 0.12f * MathF.Floor(seconds / CrackSeconds * 4) / 4);
        } });
        layer.State("break2", new("Break2", FallSeconds) { Pose = static (egg, seconds, _) =>
        {
            Rock(egg, 0);
            Open(egg, 0.12f + 3.4f * seconds / FallSeconds);
        } });
        layer.On("Shake", "shake").On("Break", "break1", 0).After("shake", "idle").After("break1", "break2", 0);
        return controller;
    }

    static void Rock(Animator egg, float degrees) => egg.Object.LocalEuler = egg.Object.LocalEuler with { Z = degrees };

    /// <summary>Moves the halves of the broken egg: the upper one flies off to the side, and the lower one shrinks away below the animal.</summary>
    static void Open(Animator egg, float way)
    {
        var (bottom, top) = (egg.Object.Child(0), egg.Object.Child(1));
        (top.LocalPosition, top.LocalEuler) = (new(way * 0.42f, way - 0.32f * way * way, 0), new(0, 0, -50 * way));
        // Both halves keep their full size until way is about 0.48 and are gone at about 2.86,
        // some 0.56 seconds into the fall.
        float left = Math.Clamp(1.2f - way * 0.42f, 0, 1);
        (top.LocalScale, bottom.LocalScale) = (new(left), new(left));
    }

    public void Shake() => anim.SetTrigger("Shake");

    /// <summary>Breaks the egg. The callback is called when the animal can be seen.</summary>
    public void Break(Action onBreak)
    {
        (this.onBreak, animalShown) = (onBreak, false);
        anim.SetTrigger("Break");
    }

    public override void OnUpdate()
    {
        if (animalShown || anim.State().Clip != "Break2") return;
        animalShown = true;
        onBreak?.Invoke();
    }
}
