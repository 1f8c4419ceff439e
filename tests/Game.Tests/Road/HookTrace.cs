using System.Reflection;

namespace Game.Tests.Road;

/// <summary>Records which features <see cref="GM"/> calls from one of its lists of hooks.</summary>
sealed class HookTrace : IDisposable
{
    readonly Action[] hooks, untraced;

    public readonly List<string> Calls = [];

    public HookTrace(string list)
    {
        hooks = (Action[])typeof(GM).GetField(list, BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        untraced = [.. hooks];
        for (int i = 0; i < hooks.Length; i++)
        {
            var hook = untraced[i];
            hooks[i] = () =>
            {
                Calls.Add(Callee(Heard(hook)));
                hook();
            };
        }
    }

    public void Dispose() => untraced.CopyTo(hooks, 0);

    /// <summary>For a hook that tells all travellers: the method that it calls on each of them.</summary>
    static MethodInfo Heard(Action hook) => hook.Target!.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
        .Select(field => field.GetValue(hook.Target)).OfType<Delegate>().FirstOrDefault()?.Method ?? hook.Method;

    /// <summary>Most features do nothing yet and would leave no trace, so the name is read from the hook's code, which ends in a call and a return.</summary>
    static string Callee(MethodInfo hook)
    {
        const byte call = 0x28, callVirtual = 0x6F;
        const int callAndReturn = 6;
        byte[] code = hook.GetMethodBody()!.GetILAsByteArray()!;
        int at = Array.FindLastIndex(code, code.Length - callAndReturn, static op => op is call or callVirtual);
        var method = hook.Module.ResolveMethod(BitConverter.ToInt32(code, at + 1))!;
        return $"{method.DeclaringType!.Name}.{method.Name}";
    }
}
