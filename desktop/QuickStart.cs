using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>Lets other cores compile ahead what the last start of this build needed until its first picture.</summary>
/// <remarks>The runtime trusts its list blindly, so that is kept with a checksum and handed over as a copy.</remarks>
sealed class QuickStart
{
    const string Name = "start profile";

    static readonly string build =
        $"{typeof(Session).Module.ModuleVersionId} {typeof(Launch).Module.ModuleVersionId} {typeof(Content.House).Module.ModuleVersionId}";

    readonly string file = Path.Combine(Path.GetTempPath(), $"start-{Guid.NewGuid():N}.profile");

    public QuickStart() =>
        Try(() =>
        {
            if (Prepared.Find(Name, build, static from => from.ReadAll<byte>(), out var kept))
                File.WriteAllBytes(file, kept);
            ProfileOptimization.SetProfileRoot(Path.GetDirectoryName(file)!);
            ProfileOptimization.StartProfile(Path.GetFileName(file));
        });

    public void End() =>
        Try(() =>
        {
            ProfileOptimization.StartProfile(null);
            // With one core the runtime writes none.
            if (File.Exists(file))
                Prepared.Get(
                    Name,
                    build,
                    () => File.ReadAllBytes(file),
                    static (to, bytes) => to.WriteAll(bytes),
                    static from => from.ReadAll<byte>()
                );
            File.Delete(file);
        });

    /// <summary>Compiles the rules and the engine beside the game, so that nothing that happens for the first time holds a picture up.</summary>
    public static void CompileTheRest() =>
        new Thread(() =>
        {
            const BindingFlags Own =
                BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;
            foreach (var type in typeof(Session).Assembly.GetTypes().Concat(typeof(Launch).Assembly.GetTypes()))
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
                if (!method.ContainsGenericParameters && method.GetMethodBody() != null)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
        })
        {
            IsBackground = true,
            Priority = ThreadPriority.Lowest,
            Name = "compiling",
        }.Start();

    static void Try(Action act)
    {
        try
        {
            act();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once($"Starts take a little longer, since {Path.GetTempPath()} can't be used: {e.Message}");
        }
    }
}
