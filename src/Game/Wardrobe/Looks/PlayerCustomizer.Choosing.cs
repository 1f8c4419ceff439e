/*
 * Changes body, skin and clothes, by hand or by dice, and turns the table under the rider. Each
 * change writes a saved property and then calls UpdateModel to dress him again. StartCustomization
 * sets customizationActive, which lets OnUpdate turn the table; RandomCharacter rolls in a routine
 * over several frames; SaveAndCloseCustomisation stops that routine, saves and ends the turning.
 */
namespace Trovano;

// How the player chooses his rider's looks, on the turntable before the first ride.
public sealed partial class PlayerCustomizer
{
    public int numberOfSkinColours, numberOfClothes;

    /// <summary>The random choice changes the looks this many times, each time a little slower.</summary>
    public int randomChangeCount = 9;
    public float randomChangeSpeedStart = 0.05f, randomChangeSpeedDecrease = 0.03f;

    /// <summary>How fast the turntable turns, in degrees per second, and how much of that it loses in a second.</summary>
    public float rotationSpeedMin = 90, rotationSpeedMax = 900, rotationDecay = 620;

    public GameObject? rotationNode;
    public float rotationSpeed;
    public bool customizationActive;
    public int numberOfRolls;

    public void SwitchSkin(bool goRight) => HaveSkin(Next(skinIndex, numberOfSkinColours, goRight));
    public void SwitchClothes(bool goRight) => WearClothes(Next(clothesIndex, numberOfClothes, goRight));

    public void WearClothes(int index)
    {
        clothesIndex = index;
        UpdateModel();
    }

    public void HaveSkin(int index)
    {
        skinIndex = index;
        UpdateModel();
    }

    /// <summary>
    /// Wraps around at both ends. The count is added first because % keeps the sign of a negative
    /// number: of 5 clothes, left from 0 gives (5 + 0 - 1) % 5 = 4, and right from 4 gives 10 % 5 =
    /// 0. The count must not be 0.
    /// </summary>
    static int Next(int value, int count, bool goRight) => (count + value + (goRight ? 1 : -1)) % count;

    public void SwitchGender(bool male)
    {
        isMale = male;
        UpdateModel();
    }

    public void RandomGender() => SwitchGender(World.Dice.Range(0, 2) == 0);
    public void RandomClothes() => WearClothes(World.Dice.Range(0, numberOfClothes));
    public void RandomSkin() => HaveSkin(World.Dice.Range(0, numberOfSkinColours));

    const string ChosenKey = "lookChosen";

    /// <summary>True once the player has chosen his rider. If he left the game during the first lesson he gets the same one again.</summary>
    public static bool IsChosen => Preferences.GetInt(ChosenKey) == 1;

    public void StartCustomization()
    {
        RiderLook.LayOutClothes();
        // Rolling writes to the saved looks, so it would replace those of a player who has already
        // chosen.
        if (!IsChosen)
        {
            RandomGender();
            RandomClothes();
            RandomSkin();
        }
        customizationActive = true;
        Player.Instance.ResetAnimTrigger("isIdle");
        Player.Instance.SetAnimTrigger("isInConfig");
    }

    public void RandomCharacter()
    {
        numberOfRolls++;
        // A second press ends the sequence still running; otherwise both would change the looks in
        // turns.
        StopRoutines();
        Run(RandomSequence());
        Report.Event(GuideAnalyticConstants.RANDOMIZE_BUTTON_CLICK);
        Report.Step(ThinkingDataTutorialConstants.STEP_CLICK_TO_CHARACTER_OPT, ThinkingDataTutorialNewConstants.STEP_CLICK_TO_CHARACTER_OPT);
    }

    Steps RandomSequence()
    {
        Action[] dice = [RandomGender, RandomSkin, RandomClothes];
        // At 900 degrees per second and a loss of 620, the table comes to rest after about 1.45
        // seconds.
        rotationSpeed = rotationSpeedMax;
        // With the values above the pauses grow from 0.05 to 0.29 seconds, about 1.5 seconds for
        // all nine.
        float pause = randomChangeSpeedStart;
        for (int i = 0; i < randomChangeCount; i++)
        {
            // Changes one thing at a time, in turn, so nine changes roll each of the three three
            // times.
            dice[i % dice.Length]();
            yield return Seconds(pause);
            pause += randomChangeSpeedDecrease;
        }
    }

    public void SaveAndCloseCustomisation()
    {
        // Comes first, so that no roll still waiting can change the looks after they are saved.
        StopRoutines();
        Preferences.SetInt(ChosenKey, 1);
        Cloud.Provider.Storage.Save();
        // OnUpdate does nothing once customizationActive is false, so the table is set straight at
        // once instead of easing back.
        if (rotationNode is { Alive: true } table) table.LocalEuler = table.LocalEuler with { Y = 0 };
        Player.Instance.SetAnimTrigger("isIdle");
        customizationActive = false;
        Report.Step(ThinkingDataTutorialConstants.STEP_SHOW_START_RUNING_UI, ThinkingDataTutorialNewConstants.STEP_SHOW_START_RUNING_UI);
    }

    public override void OnUpdate()
    {
        if (!customizationActive || rotationNode is not { Alive: true } table) return;
        var angles = table.LocalEuler;
        // When the speed has run out, the table eases to the front by the shorter way: at 350
        // degrees the remainder of -350 is 10, so it goes on to 360. The step is capped at 1, so a
        // long frame can't carry it past the front.
        if (rotationSpeed != 0)
        {
            angles.Y -= rotationSpeed * Time.Step;
            rotationSpeed = MathF.Max(0, rotationSpeed - rotationDecay * Time.Step);
        }
        else angles.Y += MathF.IEEERemainder(-angles.Y, 360) * MathF.Min(Time.Step, 1);
        table.LocalEuler = angles;
    }
}
