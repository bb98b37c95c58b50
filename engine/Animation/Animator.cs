namespace Engine;

/// <summary>
/// Animates a person's bones or a thing's parts with states, which are chosen by numbers and triggers and
/// grouped in weighted layers. Events in the clips call methods by name on all components of this object.
/// </summary>
public sealed class Animator : Component, IPlaysClips, IPosesFigure
{
    [Authored]
    AnimatorRules? rules;

    public float Speed = 1;

    float[] values = [];
    LayerPlayer[] layers = [];
    Figure? figure;
    bool valuesChanged;

    /// <summary>Raised with this animator and the state's name when a state is entered or left.</summary>
    public event Action<Animator, string>? Entered,
        Left;

    /// <summary>Can be swapped at any time. Parameters keep their values if the new rules have them too.</summary>
    public AnimatorRules? Rules
    {
        get => rules;
        set
        {
            if (rules == value)
                return;
            var before = rules;
            var kept = values;
            rules = value;
            Prepare();
            for (var i = 0; i < before?.Parameters.Count && i < kept.Length; i++)
                if (value?.Find(before.Parameters[i].Name) is >= 0 and var same)
                    values[same] = value.Parameters[same].Fit(kept[i]);
        }
    }

    // -- parameters

    /// <summary>Sets a parameter of any kind. Whole-number parameters drop everything after the decimal point.</summary>
    public void Set(string parameter, float value)
    {
        if (Find(parameter) is not (>= 0 and var at))
            return;
        value = rules!.Parameters[at].Fit(value);
        if (values[at] == value)
            return;
        values[at] = value;
        valuesChanged = true;
    }

    public void Set(string parameter, bool value) => Set(parameter, value ? 1 : 0);

    public float Get(string parameter) => Find(parameter) is >= 0 and var at ? values[at] : 0;

    /// <summary>Pulls a trigger, which then waits until a state uses it.</summary>
    public void Trigger(string parameter) => Set(parameter, 1);

    int Find(string parameter)
    {
        if (values.Length != rules?.Parameters.Count)
            Prepare();
        var at = rules?.Find(parameter) ?? -1;
        if (at < 0)
            Log.Once($"{this} has no parameter \"{parameter}\"");
        return at;
    }

    // -- states

    /// <summary>Starts a state from its beginning. Unknown states are logged once and ignored.</summary>
    public void Play(string state, int layer = 0)
    {
        if (Layer(layer) is not { } player)
            return;
        // Parameters that were set earlier are applied first; otherwise they would end this state in the next step.
        if (valuesChanged)
            Choose();
        if (player.Layer.Find(state) is { } found)
            Enter(player, found, held: true);
        else
            Log.Once($"{this} has no state \"{state}\"");
    }

    /// <summary>Shows a clip that isn't in the rules, until the parameters ask for
    /// another state or <see cref="Resume"/> is called.</summary>
    public void Perform(Clip clip, float speed = 1, float blendIn = 0.18f)
    {
        if (Layer(0) is not { } player)
            return;
        if (valuesChanged)
            Choose();
        var guest = new AnimatorState
        {
            Name = clip.Name,
            Clip = clip,
            Speed = speed,
            BlendIn = blendIn,
        };
        Enter(player, guest, held: false);
        // Ends one-off gestures on the other layers, because they would hide the clip.
        foreach (var above in layers.AsSpan(1))
            if (above is { MustEnd: true, Choice: not null })
                Enter(above, above.Choice, held: false);
    }

    /// <summary>Goes back to the state that the parameters ask for.</summary>
    public void Resume()
    {
        if (Layer(0) is { Choice: not null } player && player.State != player.Choice)
            Enter(player, player.Choice, held: false);
    }

    /// <summary>Starts all layers from scratch, as when the animator was first switched on.</summary>
    public void Restart()
    {
        foreach (var layer in layers)
            layer.Clear();
        valuesChanged = true;
    }

    public void SetLayerWeight(int layer, float weight)
    {
        if (Layer(layer) is { } player)
            player.Weight = weight;
    }

    public float LayerWeight(int layer) => Layer(layer)?.Weight ?? 0;

    /// <summary>The name of the state that a layer shows.</summary>
    public string State(int layer = 0) => Layer(layer)?.State?.Name ?? "";

    LayerPlayer? Layer(int layer)
    {
        if (layers.Length != rules?.Layers.Count)
            Prepare();
        if ((uint)layer < layers.Length)
            return layers[layer];
        Log.Once($"{this} has no layer {layer}");
        return null;
    }

    void Prepare()
    {
        values = new float[rules?.Parameters.Count ?? 0];
        layers = rules?.Layers.Select(l => new LayerPlayer(this, l)).ToArray() ?? [];
        valuesChanged = true;
    }

    // -- bones

    /// <summary>An object that follows a bone, to hang things on; null for unknown bones.</summary>
    public SceneObject? Bone(string name) => Get<Figure>()?.BoneObject(name);

    void IPosesFigure.Pose(Span<float> pose, bool young)
    {
        // The pose can be asked for before the first step.
        if (layers.Length == 0)
            Prepare();
        foreach (var layer in layers)
            layer.Pose(pose, layer.State ?? layer.Layer.For(values), young);
    }

    // -- called by the engine

    protected internal override void OnWake() => figure = Get<Figure>();

    protected internal override void OnEnabled() => Animators.Playing.Add(this);

    protected internal override void OnDisabled()
    {
        Animators.Playing.Remove(this);
        // An animator whose whole object is hidden restarts when the object comes back. If only the animator is disabled, it just pauses.
        if (!Object.ActiveInScene)
            Restart();
    }

    void IPlaysClips.Step(float seconds)
    {
        if (rules == null)
            return;
        if (layers.Length != rules.Layers.Count || values.Length != rules.Parameters.Count)
            Prepare();
        if (valuesChanged)
            Choose();
        seconds *= Speed;
        var current = layers;
        foreach (var layer in current)
        {
            layer.Advance(seconds);
            // An event may have swapped the rules or removed this very object.
            if (layers != current || !IsRunning)
                return;
            if (layer.IsOver)
                Enter(layer, layer.Choice, held: false);
        }
        figure?.Step();
    }

    void Choose()
    {
        valuesChanged = false;
        foreach (var layer in layers)
        {
            var before = layer.Choice;
            AnimatorState? triggered = null;
            foreach (var state in layer.Layer.EachState)
                if (triggered == null && state.Trigger >= 0 && values[state.Trigger] != 0 && state.Fits(values))
                    triggered = state;
            layer.Choice = layer.Layer.For(values);
            if (layer.Choice == null && layer.Layer.IsChosen)
                Log.Once($"{this} has no state in {layer.Layer.Name} for {Told()}");
            layer.Choice ??= before;

            if (triggered != null)
                Enter(layer, triggered, held: true);
            else if (layer.Choice != before && !layer.MustEnd)
                Enter(layer, layer.Choice, held: false);
        }

        // If several states were triggered in this step, only the first one is shown. The triggers of the others are used up, too.
        foreach (var layer in layers)
        foreach (var state in layer.Layer.EachState)
            if (state.Trigger >= 0 && state.Fits(values))
                values[state.Trigger] = 0;
    }

    string Told() => string.Join(", ", rules!.Parameters.Select((p, i) => $"{p.Name} {values[i]}"));

    void Enter(LayerPlayer layer, AnimatorState? state, bool held)
    {
        var before = layer.State;
        layer.Begin(state, held);
        if (before != null)
            Left?.Invoke(this, before.Name);
        if (state != null)
            Entered?.Invoke(this, state.Name);
    }
}
