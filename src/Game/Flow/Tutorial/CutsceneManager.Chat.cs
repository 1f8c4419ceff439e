/*
 * Plays a conversation as nested coroutines: ManageChat fetches the numbered lines of a speaker
 * one by one and waits for Speak to type out and close each. Taps arrive through ScreenTapped,
 * which only raises two shared flags. Speak reads and clears them between its waits, so a tap
 * takes effect at its next step.
 */
namespace Trovano;

// What the crew says appears letter by letter. The first tap shows the whole line, the next one closes it.
public sealed partial class CutsceneManager
{
    const float LetterSeconds = 0.02f, ReadSeconds = 0.25f;

    public UIRect? chatBox;
    public Text? chatCharacterName, chatText;
    public Image? chatPortrait;
    public GameObject? fullScreenButton;
    public Particles? chopperDust;

    bool forceCompleteChatText, nextChat;

    public override void OnStart() => UIController.Instance.GivePartsTo(this);

    public void ScreenTapped()
    {
        // Both flags rise because only Speak knows whether this tap should complete the line or
        // close it.
        if (chatBox is { Object.Shown: true }) forceCompleteChatText = nextChat = true;
    }

    public Steps ManageChat(CharacterName charName, string conversationTitle, float height)
    {
        if (!chatBox.Alive) yield break;
        chatBox.AnchoredPosition = new(0, height);
        var speaker = GM.Instance.characterDefs[(int)charName];
        // Numbering starts at 0 and the first missing or empty text ends the talk, so a gap would
        // cut off later lines.
        for (int i = 0; Texts.Get($"chat{speaker.name}{conversationTitle}{i}") is { Length: > 0 } line; i++) yield return All(Speak(speaker, line));
    }

    Steps Speak(CharacterDef speaker, string line)
    {
        (chatCharacterName!.Value, chatText!.Value, chatPortrait!.Sprite) = (Texts.Find("crew" + speaker.name) ?? speaker.name, "", speaker.portrait);
        fullScreenButton!.On = chatBox!.Object.On = true;
        forceCompleteChatText = nextChat = false;
        bool completed = false;
        // Two letters a step, but one near the end, so the last pass shows the whole line: 5
        // letters give 1, 3, 5.
        for (int shown = 1; shown <= line.Length; shown += shown <= line.Length - 2 ? 2 : 1)
        {
            if (forceCompleteChatText)
            {
                completed = true;
                // Clearing nextChat too keeps the tap that completes the line from also closing
                // it.
                forceCompleteChatText = nextChat = false;
                shown = line.Length;
            }
            else yield return RealSeconds(LetterSeconds);
            // The rest of the line is there from the start, but transparent, so that no word jumps to the next row.
            chatText.Value = $"{line[..shown]}<color=#00000000>{line[shown..]}</color>";
            AudioGlobal.UIDialogue();
        }
        if (!completed)
        {
            // Taps made during this pause are dropped, so one meant to hurry the last letters
            // doesn't close the line unread.
            yield return RealSeconds(ReadSeconds);
            forceCompleteChatText = nextChat = false;
        }
        while (!nextChat) yield return NextFrame;
        forceCompleteChatText = nextChat = false;
        fullScreenButton.On = chatBox.Object.On = false;
    }
}
