namespace Trovano;

/// <summary>Which animals take part in the lesson and where they wait, from content/Run/lesson.json.</summary>
sealed record LessonPlan
{
    public required string StartMount, First, Second;
    public required Vector3 FirstAt, SecondFromFirst;
    public WelcomeParty.Guest[] Welcome = [];

    /// <summary>For each hen the points of its way, seen from the rider.</summary>
    public Vector3[][] Hens = [];

    [ContentCheck("Run/lesson.json")]
    static void Check(string path)
    {
        var lesson = Content.Read<LessonPlan>(path);
        foreach (string animal in (string[])[lesson.StartMount, lesson.First, lesson.Second])
            Content.Require("animal", animal, AnimalLook.AllSkins, lesson);
        foreach (var guest in lesson.Welcome)
            if (!AnimalLook.All.Contains(guest.Species)) throw Content.Unknown("species", guest.Species, AnimalLook.All, guest);
    }
}
