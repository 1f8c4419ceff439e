namespace Trovano;

/// <summary>
/// The first lesson: the player rides a hobby horse, jumps onto a real horse and then onto a buffalo, and goes on into the savannah to
/// catch a zebra. The progress isn't saved; it follows from the animals that he owns.
/// </summary>
public sealed partial class TutorialController : Singleton<TutorialController>
{
    public TutorialAnimalMeta startMountMeta = new(), animal1Meta = new(), animal2Meta = new();

    /// <summary>Where the horse waits, and how far from it the buffalo appears.</summary>
    public Vector3 animal1SpawnPos, animal2SpawnPos;

    public RingBar? startingRadialUI;
    public GameObject? tutorialRoot;
    public TutorialTextBox? tutorialTextBox;
    public TimeScale? tutorialTimeScale;

    /// <summary>False after a fall, until the player touches the screen and the rider gets up.</summary>
    public bool playerStanding = true;

    public Animator[] tutorialAnimators = [];

    /// <summary>How far to the side and how far ahead an animal can be reached by a jump, in metres.</summary>
    public float jumpRangeX = 3, jumpRangeZ = 28;

    public float hideTutorialTimer, hideTutorialTimerMax = 2.3f;
    public eTutorialState activeState = eTutorialState.Inactive;

    /// <summary>The number of an <see cref="eTutorialStage"/>.</summary>
    public int currentTutorialStage;

    /// <summary>Whether new players get the lesson. Without it they begin in the zoo.</summary>
    public static bool IsTaught => Preferences.GetInt(TaughtKey) == 1;
    public static void Teach() => Preferences.SetInt(TaughtKey, 1);
    const string TaughtKey = "lesson";

    public bool IsComplete => activeState == eTutorialState.Inactive;
    public eTutorialState State => activeState;
    public eTutorialStage TutorialStage => (eTutorialStage)currentTutorialStage;

    /// <summary>True when the animal of this part is caught, so that the rider has nothing more to do.</summary>
    public bool stopAnimal => activeState switch
    {
        eTutorialState.Savannah => TutorialStage >= eTutorialStage.STEP_TUTORIAL_COMPLETE,
        eTutorialState.Active => TutorialStage >= eTutorialStage.STEP_CAPTURE_ZEBRA,
        _ => false,
    };

    /// <summary>
    /// True while the player is at the first steps. If he missed the horse he gets up right beside it, and it must not run him over.
    /// </summary>
    public bool IsOnFoot => activeState == eTutorialState.Active && TutorialStage == eTutorialStage.STEP_PERSON_RUN;

    [Template("Scene/TutorialController")]
    static GameObject Build() => new GameObject("TutorialController").And<TutorialController>(static t =>
    {
        var lesson = Content.Read<LessonPlan>("Run/lesson");
        (t.startMountMeta.animalId, t.animal1Meta.animalId, t.animal2Meta.animalId) = (lesson.StartMount, lesson.First, lesson.Second);
        (t.animal1SpawnPos, t.animal2SpawnPos) = (lesson.FirstAt, lesson.SecondFromFirst);
    });

    public override void OnStart()
    {
        FindPrompts();
        if (!IsTaught) return;
        activeState = StillToLearn;
        if (activeState == eTutorialState.CharacterSelect) WelcomeParty.Invite();
    }

    /// <summary>Which part of the lesson comes next. The number of animals in the zoo says it.</summary>
    static eTutorialState StillToLearn => ZooManager.Instance.AnimalCountTotal_AlreadyGet() switch
    {
        0 => eTutorialState.CharacterSelect,
        1 => eTutorialState.Savannah,
        _ => eTutorialState.Inactive,
    };

    void FindPrompts()
    {
        var hud = UIController.Instance.uiAnim?.Object;
        tutorialRoot = hud?.Find("Lesson");
        tutorialTextBox = hud?.GetInChildren<TutorialTextBox>(hidden: true);
        startingRadialUI = tutorialRoot?.GetInChildren<RingBar>(hidden: true);
    }

    public void SetTutorialState(eTutorialState state) => activeState = state;

    public void SetStartingCompletion(float t) => startingRadialUI.Live?.Part = Math.Clamp(t, 0, 1);

    public void SetTrigger(string name)
    {
        foreach (var prompts in tutorialAnimators) prompts.Live?.SetTrigger(name);
    }

    public void ResetTrigger(string name)
    {
        foreach (var prompts in tutorialAnimators) prompts.Live?.ResetTrigger(name);
    }
}
