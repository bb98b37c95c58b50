/*
 * Prepares, without starting it, a further process of this program; under the dotnet host, the
 * assembly's path must precede the words.
 */
using System.Diagnostics;

namespace Desktop;

/// <summary>Starts another copy of this program.</summary>
static class Itself
{
    public static ProcessStartInfo With(params string[] words)
    {
        var program = Environment.ProcessPath!;
        string[] first = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [typeof(Itself).Assembly.Location] : [];
        return new(program, [.. first, .. words]) { CreateNoWindow = true };
    }
}
