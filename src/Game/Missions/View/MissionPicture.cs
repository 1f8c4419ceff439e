using static Engine.Anchor;
using static Trovano.DailyMissionType;
using static Trovano.MissionTask;

namespace Trovano;

/// <summary>The picture of a mission: the animal that it is about, or a sign for what has to be done.</summary>
static class MissionPicture
{
    public static GameObject Build(Mission mission, float size) => Build(Animal(mission), Sign(mission.task), size);

    /// <summary>One star marks an easy mission, three stars a hard one.</summary>
    public static GameObject WithStars(Mission mission, float size)
    {
        float star = size * 0.25f;
        var stars = Kit.Row("Stars", 0, Centre).At(Bottom, 0, -star * 0.3f, 3 * star, star);
        for (int i = 0; i <= mission.difficulty && !mission.isBossMission; i++) stars.Add(Kit.Icon("Star", "star", star));
        return Build(mission, size).With(stars);
    }

    public static GameObject Build(DailyMissionData challenge, float size) => Kit.Icon("Face", Sign(challenge.missionType), size * 0.78f);

    static GameObject Build(AnimalVariantMetaBase? animal, string sign, float size)
    {
        if (animal is null) return Kit.Icon("Face", sign, size * 0.78f);
        return Kit.Icon("Face", "paw", size).Set<Image>(image => image.Sprite = AnimalFace.Of(animal));
    }

    /// <summary>The animal that a mission names. One that is only needed to smash things is not in its text.</summary>
    static AnimalVariantMetaBase? Animal(Mission mission) =>
        mission.modifiers.Select(static m => m.FirstVariant).OfType<AnimalVariantMetaBase>().FirstOrDefault();

    static string Sign(MissionTask task) => task switch
    {
        timePassed => "stopwatch",
        distanceTravelled => "flag",
        jumpLanded => "lasso",
        animalSmashed or obstacleSmashed => "hammer",
        trickJumpHit => "rocket",
        animalTamed => "hearts",
        animalEaten => "meat",
        eggsCollected => "egg",
        fireExtinguished => "raindrop",
        _ => "star",
    };

    static string Sign(DailyMissionType type) => type switch
    {
        RunDistance => "flag",
        EnclosureUpgrade => "hammer",
        Transfer => "lasso",
        StartRunWithDifferentAnimal => "paw",
        ChangeHat => "hat",
        LuckDraw => "wheel",
        SmashBoxObstacle => "coinsChest",
        TouristCoinCollect => "ticket",
        BreedingMatch => "heart",
        RunPVPGame => "finish",
        PVPWiner => "trophy",
        RunTotalTime => "stopwatch",
        CaptureAnimal => "hearts",
        MapUpgrade => "map",
        _ => "potion",
    };
}
