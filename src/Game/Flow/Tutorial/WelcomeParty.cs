namespace Trovano;

/// <summary>The animals that stand behind the rider under the title: a promise of what is to come. They are only to be looked at.</summary>
static class WelcomeParty
{
    /// <summary>A species, its place beside the rider, and the way it looks.</summary>
    public sealed record Guest
    {
        public required string Species;
        public required Vector3 At;
        [Between(-360, 360)] public float TurnDegrees;
    }

    static LessonPlan Plan => Content.Read<LessonPlan>("Run/lesson");

    /// <summary>Has them made behind the game, all at once.</summary>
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
            // Each at its own pace, or they would all turn their heads together.
            animal.Get<Animator>()!.Speed = 0.8f + 0.13f * party.ChildCount;
        }
        foreach (var way in Plan.Hens) party.Add(Hen(way));
        return party;
    }

    /// <summary>Walks its round between everybody's feet, and pecks wherever it stops.</summary>
    static GameObject Hen(Vector3[] way) => Scenery.Build("Tutorial", "farm", "hen").And<PathMover>(m =>
    {
        (m.points, m.moveDuration, m.moveEase) = (way, 1.5f, EaseType.SineInOut);
        (m.stopDuration, m.stopTweenDuration, m.stopScale, m.stopEase) = (0.9f, 0.5f, new(1.15f, 0.6f, 1.15f), EaseType.BackOut);
    });
}
