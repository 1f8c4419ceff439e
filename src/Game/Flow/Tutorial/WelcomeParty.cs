namespace Trovano;

/// <summary>The animals behind the rider on the title screen, to show what the game is about. They do nothing.</summary>
static class WelcomeParty
{
    /// <summary>A species, its place seen from the rider, and its direction.</summary>
    public sealed record Guest
    {
        public required string Species;
        public required Vector3 At;
        [Between(-360, 360)] public float TurnDegrees;
    }

    static LessonPlan Plan => Content.Read<LessonPlan>("Run/lesson");

    /// <summary>Prepares all their models in the background.</summary>
    public static void Invite()
    {
        foreach (var guest in Plan.Welcome) AnimalLook.Prepare(guest.Species);
    }

    public static GameObject Build()
    {
        var party = new GameObject("WelcomeParty");
        foreach (var guest in Plan.Welcome)
        {
            var animal = party.Add(AnimalLook.Build(guest.Species));
            (animal.LocalPosition, animal.LocalEuler) = (guest.At, new(0, guest.TurnDegrees, 0));
            // Each moves at its own speed. Otherwise all would turn their heads together.
            animal.Get<Animator>()!.Speed = 0.8f + 0.13f * party.ChildCount;
        }
        foreach (var way in Plan.Hens) party.Add(Hen(way));
        return party;
    }

    /// <summary>A hen that walks around between the others and pecks wherever it stops.</summary>
    static GameObject Hen(Vector3[] way) => Scenery.Build("Tutorial", "farm", "hen").And<PathMover>(m =>
    {
        (m.points, m.moveDuration, m.moveEase) = (way, 1.5f, EaseType.SineInOut);
        (m.stopDuration, m.stopTweenDuration, m.stopScale, m.stopEase) = (0.9f, 0.5f, new(1.15f, 0.6f, 1.15f), EaseType.BackOut);
    });
}
