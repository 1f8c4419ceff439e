namespace Trovano;

/// <summary>
/// The mark above an animal that the zoo doesn't have yet, or that can breed with the zoo's. It fades as the animal falls behind, and
/// disappears when the animal no longer runs free.
/// </summary>
[Order(95)]
public sealed class NewAnimalIndicator : Component
{
    /// <summary>The missions of this run that ask the player to catch a certain species or skin.</summary>
    static readonly PerGame<Mission?> genusMission = new(static () => null), breedMission = new(static () => null);

    public static Mission? genusCaptureMission { get => genusMission.Value; set => genusMission.Value = value; }
    public static Mission? breedCaptureMission { get => breedMission.Value; set => breedMission.Value = value; }

    public Animal? targetAnimal;

    /// <summary>From the place on the animal where the rider would sit.</summary>
    public Vector3 offset = new(0, 1.1f, 0);

    /// <summary>Metres ahead of the point that the camera follows: fully visible from fadeStart on, and invisible at offscreenPosition.</summary>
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
