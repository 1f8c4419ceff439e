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

    static Guest[] Guests => Content.Read<LessonPlan>("Run/lesson").Welcome;

    /// <summary>Has them made behind the game, all at once.</summary>
    public static void Invite()
    {
        foreach (var guest in Guests) AnimalLook.Prepare(guest.Species);
    }

    public static GameObject Build()
    {
        var party = new GameObject("WelcomeParty");
        foreach (var guest in Guests)
        {
            var animal = party.Add(AnimalLook.Build(guest.Species));
            (animal.LocalPosition, animal.LocalEuler) = (guest.At, new(0, guest.TurnDegrees, 0));
            // Each at its own pace, or they would all turn their heads together.
            animal.Get<Animator>()!.Speed = 0.8f + 0.13f * party.ChildCount;
        }
        return party;
    }
}
