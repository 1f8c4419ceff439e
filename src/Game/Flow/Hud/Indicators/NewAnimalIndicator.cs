namespace Trovano;

/// <summary>
/// Hangs above an animal that the zoo does not have yet, or that would make a pair. It fades as the animal falls behind, and
/// goes when the animal stops running free.
/// </summary>
[Order(95)]
public sealed class NewAnimalIndicator : Component
{
    /// <summary>The missions of this run that ask for a species or a skin.</summary>
    static readonly PerGame<Mission?> genusMission = new(static () => null), breedMission = new(static () => null);

    public static Mission? genusCaptureMission { get => genusMission.Value; set => genusMission.Value = value; }
    public static Mission? breedCaptureMission { get => breedMission.Value; set => breedMission.Value = value; }

    public Animal? targetAnimal;

    /// <summary>Above the rider's place on the animal.</summary>
    public Vector3 offset = new(0, 1.1f, 0);

    /// <summary>Metres ahead of what the camera looks at: clear up to the first, gone at the second.</summary>
    public float fadeStart, offscreenPosition;

    public GameObject animRoot = null!;
    public CanvasGroup canvasGroup = null!;
    public Text textObject = null!;
    public Image exclamationMark = null!, arrow = null!;

    public float posDif { get; private set; }

    public void SetTargetAnimal(Animal animal, bool isMatch)
    {
        ChangeColour(ColorPalette.Instance.GetColor(isMatch ? "captureLight" : IsWanted(animal) ? "missionSuccessRelated" : "capture"));
        textObject.Term = isMatch ? "breedingMatch" : "new";
        targetAnimal = animal;
        Show();
        Place(animal);
    }

    static bool IsWanted(Animal animal) =>
        FirstTarget(breedCaptureMission) is { } skin && skin.id == animal.animalVariantMeta?.id
        || FirstTarget(genusCaptureMission) is { } species && species.genusName == animal.animalVariantMeta?.genusName;

    static AnimalVariantMetaBase? FirstTarget(Mission? mission) => mission?.modifiers.FirstOrDefault()?.animalVariantsMeta.FirstOrDefault();

    public void ChangeColour(Colour colour) => textObject.Colour = exclamationMark.Colour = arrow.Colour = colour;

    public void Show() => animRoot.On = true;
    public void Hide() => animRoot.On = false;

    public void Reset()
    {
        targetAnimal = null;
        Pools.Return(Object);
    }

    public override void OnAfterUpdate()
    {
        if (targetAnimal.Live is not { } animal)
        {
            Reset();
            return;
        }
        Place(animal);
        posDif = Position.Z - CameraTarget.Instance.Position.Z;
        canvasGroup.Alpha = Helper2D.Map01(posDif, offscreenPosition, fadeStart, 0, 1);
        if (animal.state is not (AnimalState.running or AnimalState.idle)) Reset();
    }

    void Place(Animal animal)
    {
        Position = (animal.playerJoint ?? animal.Object).Position + animal.playerJointOffset + offset;
        if (Camera.Main is { } eye) Object.Rotation = eye.Object.Rotation;
    }
}
