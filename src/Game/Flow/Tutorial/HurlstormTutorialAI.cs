namespace Trovano;

/// <summary>Steers an animal of the lesson: it stays where the rider's next jump can reach it.</summary>
public sealed class HurlstormTutorialAI : HurlstormAI
{
    const float DrawnToTheSide = 1.3f, HorseAhead = 43, BuffaloAhead = 53, BuffaloNear = 37;

    /// <summary>How fast it runs to its place. At 1 it would stay just out of the rider's reach, on a slow computer for a very long time.</summary>
    const float Eagerness = 0.88f;

    public float playerStartX;

    /// <summary>The animal or rider ahead of whom it runs.</summary>
    public GameObject? targetTransform;

    public bool isSecondPony;

    /// <summary>Replaces the normal AI of an animal.</summary>
    public static HurlstormTutorialAI Teach(Animal animal, GameObject? follows, bool isSecond)
    {
        animal.hurlstormingSpeedModifier = Eagerness;
        if (animal.hurlstormAI is HurlstormTutorialAI taught) return taught.Follow(follows, isSecond);
        var head = animal.hurlstormAI?.Object ?? animal.Object;
        animal.hurlstormAI?.Destroy();
        var brain = head.Add<HurlstormTutorialAI>();
        animal.hurlstormAI = brain;
        return brain.Follow(follows, isSecond);
    }

    HurlstormTutorialAI Follow(GameObject? follows, bool isSecond)
    {
        (targetTransform, isSecondPony) = (follows, isSecond);
        return this;
    }

    public override Vector3 CalculateTargetVector()
    {
        var lesson = TutorialController.Instance;
        if (lesson.IsComplete) return base.CalculateTargetVector();
        if (targetTransform.Live is not { } target) return Vector3.Zero;
        var (here, there) = (Position, target.Position);
        return (isSecondPony, lesson.TutorialStage) switch
        {
            (true, <= TutorialController.eTutorialStage.STEP_JUMP_HORSE) => new(-here.X, there.Z + BuffaloAhead - here.Z, 0),
            (true, <= TutorialController.eTutorialStage.STEP_RIDE_BUFF) => new((there.X - here.X) * DrawnToTheSide, there.Z + BuffaloNear - here.Z, 0),
            (false, <= TutorialController.eTutorialStage.STEP_RIDE_HORSE) => new((there.X - here.X) * DrawnToTheSide, there.Z + HorseAhead - here.Z, 0),
            _ => base.CalculateTargetVector(),
        };
    }
}
