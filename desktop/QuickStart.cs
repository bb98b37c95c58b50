using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>Compiles in advance, on other cores, the code that this build needed for its first picture the last time it started.</summary>
/// <remarks>The runtime trusts the list of that code blindly, so we keep the list with a checksum and give the runtime a copy.</remarks>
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
            // There may be no file, because on a single core the runtime writes no profile.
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

    /// <summary>
    /// Compiles the game's rules and the engine in the background; otherwise the
    /// game would stutter whenever something happens for the first time.
    /// </summary>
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
            Log.Once($"The game will start a little slower, because {Path.GetTempPath()} can't be used: {e.Message}");
        }
    }
}
