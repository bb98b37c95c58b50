using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// Everything that a file from outside may name: the kinds of component that
/// the game's own files hold, and the public operations that these call.
/// </summary>
/// <remarks>It is gathered from the game's own content. Files may use anything that this content uses, and nothing else.</remarks>
public sealed class Vocabulary
{
    readonly HashSet<string> words;

    Vocabulary(IEnumerable<string> words) => this.words = [.. words];

    /// <summary>The resource path under which content registers the vocabulary. Only the main thread may ask for it.</summary>
    public const string Path = "Vocabulary";

    internal static Vocabulary OfTheGame => Resources.Get<Vocabulary>(Path) ?? new([]);

    internal bool Has(Type component) => words.Contains(Word(component));

    internal bool Has(Call call) => call.Target != null && words.Contains(Word(call));

    internal bool Has(ClipEvent happening) => words.Contains(Word(happening));

    /// <summary>Returns whether a file from outside may set this field to one of the game's own templates.</summary>
    internal bool Lends(FieldInfo? into) => into != null && words.Contains(Word(into));

    static string Word(FieldInfo holder) => $"{holder.DeclaringType!.FullName}.{holder.Name} holds what is installed";

    static string Word(Type component) => component.FullName!;

    static string Word(Call call) => $"{call.Target!.GetType().FullName} {call.Operation}";

    /// Names only the operation, because a clip's event goes to all components of the thing that plays the clip.
    static string Word(ClipEvent happening) => $"@{happening.Operation}";

    public void Write(BinaryWriter to)
    {
        to.Write(words.Count);
        foreach (var word in words.Order(StringComparer.Ordinal))
            to.Write(word);
    }

    public static Vocabulary Read(BinaryReader from) => new([.. Enumerable.Range(0, from.ReadInt32()).Select(_ => from.ReadString())]);

    /// <summary>Returns the vocabulary that a file with these things in it would need.</summary>
    public static Vocabulary Of(IEnumerable<object> things, Library library)
    {
        var words = new HashSet<string>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        foreach (var thing in things)
            Visit(thing, null);
        return new(words);

        void Visit(object? value, FieldInfo? holder)
        {
            if (
                value is null or string or Delegate or Mesh or Picture or AudioClip
                || value.GetType() is { IsPrimitive: true } or { IsEnum: true }
            )
                return;
            if (value is not ValueType && library.Lends(value, out _))
            {
                if (value is SceneObject or Component && holder != null)
                    words.Add(Word(holder));
                return;
            }
            if (value is not ValueType && !seen.Add(value))
                return;
            if (value is Component component)
                words.Add(Word(component.GetType()));
            else if (value is Call { IsPublic: true } call)
                words.Add(Word(call));
            else if (value is ClipEvent happening)
                words.Add(Word(happening));

            IEnumerable? inside = value switch
            {
                SceneObject at => at.Components.Concat<object>(at.Children).Append(at.Root),
                Video film => new[] { film.Stage() },
                _ => value as IEnumerable,
            };
            if (inside == null)
                foreach (var field in BundleTypes.FieldsOf(value.GetType(), whole: value is Asset or ValueType))
                    Visit(field.GetValue(value), field);
            else
                foreach (var each in inside)
                    Visit(each, holder);
        }
    }
}
