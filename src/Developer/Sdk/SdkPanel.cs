using static Engine.Anchor;

namespace Trovano;

/// <summary>A scene that calls the publisher's services directly. It has a column of buttons, with the answers below it.</summary>
public abstract class SdkPanel : Component
{
    const float ButtonHeight = 66, Gap = 10, AnswersHeight = 300;

    const string Tag = "[ostrix-games-sdk] ";

    readonly GameObject column = Kit.List("Buttons", Gap).Fill(144, 20, 144, AnswersHeight + 20);
    readonly Text answers = Kit.Text("Answers", "", Theme.Small, BottomLeft, wraps: true).Wide(Bottom, 12, AnswersHeight, 24, 24).Get<Text>()!;
    readonly List<string> told = [];

    /// <summary>The scene to which the back key leads. Null if it leads nowhere.</summary>
    protected virtual string? Home => "OstrixDemo";

    /// <summary>Builds the whole scene, so that it can be loaded by its name.</summary>
    protected static GameObject SceneOf<T>() where T : SdkPanel, new() => new GameObject(typeof(T).Name).And<T>();

    public override void OnCreate()
    {
        var canvas = Object.Add(new GameObject("Canvas") { Layer = Layers.UI });
        canvas.Add<Canvas>();
        canvas.Add(Kit.Panel("Sheet", Look.Sheet).Fill().With(column, answers.Object));
        Build();
        if (Home is not null) Button("返回", GoHome);
    }

    protected abstract void Build();

    public override void OnUpdate()
    {
        if (Home is not null && Input.BackPressed) GoHome();
    }

    protected void GoHome() => Scene.Load(Home!);

    protected GameObject Button(string label, Action press) =>
        column.Rows.Add(OptionRow.Press(label, Hue.Blue, ButtonHeight, press)).GetInChildren<Button>()!.Object;
    protected void Show(GameObject part, float height) => column.Rows.Add(part.Sized(0, height));

    protected TextField Field(string hint, string value = "")
    {
        var field = Kit.Field("Field", hint, value);
        Show(field, ButtonHeight);
        return field.Get<TextField>()!;
    }

    /// <summary>Writes a text to the log and shows it on the page.</summary>
    protected void Say(string text) => SayPlainly(Tag + text);

    /// <summary>Like <see cref="Say"/>, but without the tag in front. Answers that come after the scene was closed are ignored.</summary>
    protected void SayPlainly(string text)
    {
        const int lines = 12;
        if (!this.Alive) return;
        Log.Info(text);
        told.Add(text.Replace(Tag, ""));
        answers.Value = string.Join('\n', told.TakeLast(lines));
    }

    protected static void Warn(string text, string title = "", string button = "ok") => OstrixPackage.ShowAlert(title, text, button);
}
