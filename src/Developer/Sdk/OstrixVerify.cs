/*
 * Registers three receivers for the SDK's answers and then builds a column of buttons that call
 * the SDK. What the SDK reports through a receiver is written out line by line with Say, while the
 * shared storage is read back directly. Three of the buttons take their input from the same text
 * field, liveKey, and two of these go through WithInput, which stops when nothing was entered.
 */
namespace Trovano;

/// <summary>Pages, cloud files, values stored on the device, gift codes and the question for consent.</summary>
public sealed class OstrixVerify : SdkPanel
{
    const string SaveName = "demo", Shared = "gameCenter", SamplePage = "https://example.com/";

    /// <summary>
    /// Set in Build, after the lambda of the cloud button that reads it. This works because the
    /// lambda looks at the field only when the button is pressed.
    /// </summary>
    TextField liveKey = null!;

    [Template("Scenes/VerifyScene")]
    static GameObject BuildScene() => SceneOf<OstrixVerify>();

    protected override void Build()
    {
        OstrixDravSDK.setActivityVerifyDelegate(code =>
        {
            Say($" Code:{code.code}");
            Say($" Reward:{string.Join(", ", code.rewards.Select(static gift => $"{gift.Key} {gift.Value}"))}");
            Say($" errorMsg:{code.errorMsg}");
            Say($" rewardDesp:{code.rewardDes}");
            Say($" errorCode:{code.errorCode}");
        });
        OstrixDravSDK.setiCloudGetValueDelegate((result, name, value) =>
        {
            Say($" resultcode:{result}");
            Say($" savename:{name}");
            Say($" savevalue:{value}");
        });
        OstrixDravSDK.setShowUserConsentDelegate((accepts, age, isGdprChild, isCoppaChild) =>
        {
            Say($" isaccept:{accepts}");
            Say($" userage:{age}");
            Say($" isgdprchild:{isGdprChild}");
            Say($" iscoppachild:{isCoppaChild}");
        });
        Button("打开浏览器", static () => OstrixDravUtils.openWebPage(SamplePage));
        Button("云存储获取", static () => OstrixDravPublish.loadToCloud(SaveName));
        Button("云存储保存_输入框", () => WithInput("请输入需要保存的value", "需要保存的value:", static value => OstrixDravPublish.saveToCloud(SaveName, value)));
        liveKey = Field("liveKey");
        Button("保存到共享存储中", () =>
        {
            OstrixDravUtils.SaveToNativeRuntime(Shared, liveKey.Value);
            Say($"gameCenter value = : {liveKey.Value}");
        });
        Button("打印共享存储(Vive游戏中心等)", () => Say($"GetNativeRuntime value = : {OstrixDravUtils.GetNativeRuntime(Shared)}"));
        Button("PA激活码优惠码认证_输入框", () => WithInput("请输入激活码", "激活码:", OstrixDravUtils.VerifyActivationCode));
        Button("展示用户年龄协议框", static () => OstrixDravUtils.ShowUserConsent());
    }

    /// <summary>
    /// Hands the text of liveKey to the action unchanged, after showing it behind its label. With
    /// an empty field the action is not run, and the prompt appears both on the page and in an
    /// alert.
    /// </summary>
    void WithInput(string prompt, string label, Action<string> then)
    {
        if (liveKey.Value == "")
        {
            Say(prompt);
            Warn(prompt);
            return;
        }
        Say(label + liveKey.Value);
        then(liveKey.Value);
    }
}
