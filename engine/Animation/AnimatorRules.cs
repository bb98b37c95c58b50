namespace Engine;

/// <summary>Tells an animator what to show when: its parameters, and layers of states.</summary>
/// <remarks>
/// Written as text, one rule to a line:
/// <code>
/// whole State FaceState          parameters that hold whole numbers; also: number, switch, trigger
/// layer Body                     its states follow; also: layer Face face 0 (the part of a body it moves, its initial weight)
/// State=1 Walk = march, 1.2      shown while State is 1: the clip "march" at 1.2 times its speed
/// State=7 Trapped = pain | 0.4 @SwellFingers | 3 @MouseTrapAfter
/// on:Hit Ouch = pain             begins when the trigger "Hit" is pulled, and ends by itself
/// Idle = stand                   shown while none of the others is
/// </code>
/// The first state whose conditions hold is shown. A state without a clip lets the layers below show through.
/// After each "|" comes an event: its time in seconds, and the method that it calls. These events belong to the state, not to the
/// clip, so that a state that borrows another's movement still has its own. A time alone at the end sets how long the state lasts.
/// </remarks>
public sealed class AnimatorRules : Asset
{
    public IReadOnlyList<AnimatorParameter> Parameters { get; private init; } = [];
    public IReadOnlyList<AnimatorLayer> Layers { get; private init; } = [];

    readonly Dictionary<string, int> byName = [];

    /// <param name="clip">Finds a clip by its name.</param>
    public static AnimatorRules Read(string name, string text, Func<string, Clip> clip)
    {
        var parameters = new List<AnimatorParameter>();
        var layers = new List<AnimatorLayer>();
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.StartsWith('#'))
                continue;
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (Enum.TryParse<ParameterKind>(words[0], out var kind) && !line.Contains('='))
                parameters.AddRange(words[1..].Select(w => new AnimatorParameter(w, kind)));
            else if (words[0] == "layer")
                layers.Add(new(words[1], words.Length > 2 ? words[2] : "all", words.Length > 3 ? Script.Number(words[3], line) : 1));
            else
            {
                if (layers.Count == 0)
                    layers.Add(new("Body", "all", 1));
                layers[^1].Add(State(line, parameters, clip));
            }
        }
        var rules = new AnimatorRules
        {
            Name = name,
            Parameters = parameters,
            Layers = layers,
        };
        for (var i = 0; i < parameters.Count; i++)
            rules.byName[parameters[i].Name] = i;
        return rules;
    }

    /// <summary>Returns the same rules, but with another clip for the states of this name.</summary>
    public AnimatorRules With(string state, Clip clip)
    {
        var rules = new AnimatorRules
        {
            Name = Name,
            Parameters = Parameters,
            Layers = [.. Layers.Select(layer => layer.With(state, clip))],
        };
        foreach (var (name, number) in byName)
            rules.byName[name] = number;
        return rules;
    }

    /// <summary>Rules with a single clip, which plays right away.</summary>
    public static AnimatorRules Of(Clip clip) => Read(clip.Name, $"{clip.Name.Replace(' ', '_')} = only", _ => clip);

    /// <summary>The index of a parameter, or -1 if there is none.</summary>
    internal int Find(string parameter) => byName.GetValueOrDefault(parameter, -1);

    static AnimatorState State(string line, List<AnimatorParameter> parameters, Func<string, Clip> clip)
    {
        var bar = line.IndexOf('|');
        var (head, script) = bar < 0 ? (line, null) : (line[..bar], Script.Read(line[bar..]));
        if (head.Split(" =") is not [var left, var right])
            throw new FormatException($"A state should be like \"State=1 Walk = march\", not \"{line}\"");

        var words = left.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var shown = right.Split(',', StringSplitOptions.TrimEntries);
        var conditions = new List<Condition>();
        var trigger = -1;
        foreach (var word in words[..^1])
        {
            if (word.StartsWith("on:"))
                trigger = Parameter(word[3..]);
            else if (word.IndexOfAny(['=', '<', '>']) is > 0 and var sign)
                conditions.Add(new(Parameter(word[..sign]), word[sign], Script.Number(word[(sign + 1)..], line)));
            else
                throw new FormatException($"\"{word}\" should be like Speed>0.5 or on:Hit in \"{line}\"");
        }
        return new()
        {
            Name = words[^1],
            Clip = shown[0] == "" ? null : clip(shown[0]),
            Speed = shown.Length > 1 ? Script.Number(shown[1], line) : 1,
            BlendIn = shown.Length > 2 ? Script.Number(shown[2], line) : 0.18f,
            Script = script,
            Trigger = trigger,
            Conditions = [.. conditions],
        };

        int Parameter(string name) =>
            parameters.FindIndex(p => p.Name == name) is >= 0 and var at
                ? at
                : throw new FormatException($"\"{name}\" isn't a parameter, in \"{line}\"");
    }
}

public enum ParameterKind
{
    whole,
    number,
    @switch,
    trigger,
}

public readonly record struct AnimatorParameter(string Name, ParameterKind Kind)
{
    /// <summary>Returns the nearest value that a parameter of this kind can hold.</summary>
    internal float Fit(float value) =>
        Kind switch
        {
            ParameterKind.whole => MathF.Truncate(value),
            ParameterKind.number => value,
            _ => value == 0 ? 0 : 1,
        };
}

/// <summary>A set of states that move the whole body or a part of it. One state is shown at a time.</summary>
public sealed class AnimatorLayer(string name, string part, float weight)
{
    readonly List<AnimatorState> states = [];

    public string Name => name;
    public float Weight => weight;
    public IReadOnlyList<AnimatorState> States => states;

    /// <summary>The layer's states as a span, because loops that run in every step mustn't allocate memory.</summary>
    internal ReadOnlySpan<AnimatorState> EachState => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(states);

    internal readonly bool[] Mask = Channels.Mask(part);

    /// <summary>True if some states are chosen by the values of parameters. One of them should fit, whatever the values are.</summary>
    internal bool IsChosen { get; private set; }

    internal AnimatorLayer With(string state, Clip clip)
    {
        var layer = new AnimatorLayer(name, "all", weight);
        Mask.CopyTo(layer.Mask, 0);
        foreach (var each in states)
            layer.Add(each.Name == state ? each.With(clip) : each);
        return layer;
    }

    internal AnimatorState Add(AnimatorState state)
    {
        states.Add(state);
        IsChosen |= state.Trigger < 0;
        return state;
    }

    /// <summary>The first state that fits these parameters.</summary>
    internal AnimatorState? For(float[] values)
    {
        foreach (var state in states)
            if (state.Trigger < 0 && state.Fits(values))
                return state;
        return null;
    }

    internal AnimatorState? Find(string state)
    {
        foreach (var each in states)
            if (each.Name == state)
                return each;
        return null;
    }
}

public sealed class AnimatorState
{
    public required string Name { get; init; }
    public Clip? Clip { get; init; }
    public float Speed { get; init; } = 1;

    /// <summary>Seconds that it takes to blend in from the previous state.</summary>
    public float BlendIn { get; init; }

    /// <summary>The state's own events and length, besides those of its clip.</summary>
    public Script? Script { get; init; }

    internal int Trigger = -1;
    internal Condition[] Conditions = [];

    internal AnimatorState With(Clip clip) =>
        new()
        {
            Name = Name,
            Clip = clip,
            Speed = Speed,
            BlendIn = BlendIn,
            Script = Script,
            Trigger = Trigger,
            Conditions = Conditions,
        };

    internal bool Fits(float[] values)
    {
        foreach (var condition in Conditions)
            if (!condition.Holds(values))
                return false;
        return true;
    }

    public override string ToString() => Name;
}

readonly record struct Condition(int Parameter, char Sign, float Value)
{
    public bool Holds(float[] values) =>
        Sign switch
        {
            '<' => values[Parameter] < Value,
            '>' => values[Parameter] > Value,
            _ => values[Parameter] == Value,
        };
}
