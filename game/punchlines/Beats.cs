/// <summary>One event in a punchline. Beats are plain data, so that they can be copied and saved in a file.</summary>
public abstract class Beat
{
    /// <summary>Seconds from the beginning of the punchline.</summary>
    public float time;

    public Role who = new();

    public abstract void Play(Punchline film);
}

// -- the camera and the screen

public class CutBeat : Beat
{
    public Shot shot = new();

    public override void Play(Punchline film) => film.Lens?.Show(shot, who.Find(film.Actor), film);
}

public class ShakeBeat : Beat
{
    public float degrees;

    public override void Play(Punchline film) => film.Lens?.Shake(degrees);
}

public class FlashBeat : Beat
{
    public Color color;
    public float seconds;

    public override void Play(Punchline film) => film.Lens?.Flash(color, seconds);
}

/// <summary>Stamps a big word onto the screen. It stays until the punchline's object is switched off.</summary>
public class CaptionBeat : Beat
{
    public string text = "";

    /// <summary>What the player could do differently next time.</summary>
    public string advice = "";

    /// The fraction of the screen's height that the caption takes up.
    const float Takes = 0.1f;

    public override void Play(Punchline film)
    {
        if (film.Lens is { } lens)
            lens.ClearBelow = Takes;
        var sheet = Resources.Clone("Punchlines/Caption", film.Object)!;
        sheet.InChildren<Label>()!.Text = text;
        var line = sheet.Below("Page/Advice")!;
        line.Active = advice != "";
        line.InChildren<Label>()!.Text = advice;
    }
}

// -- acting

/// <summary>Plays a clip or pose on a character.</summary>
public class ActBeat : Beat
{
    public string clip = "";
    public float speed = 1;

    public override void Play(Punchline film)
    {
        var animator = who.Find(film.Actor).InChildren<Animator>()!;
        // After a cut there is nothing to blend from, because nobody has seen the previous pose.
        animator.Perform(Resources.Get<Moves>("People/Moves")!.Clip(clip), speed, blendIn: time == 0 && film.Lens != null ? 0 : 0.12f);
    }
}

/// <summary>Moves the parts of an object as described by the text of a <see cref="PartsClip"/>.</summary>
public class PartsBeat : Beat
{
    public string keys = "";

    public override void Play(Punchline film)
    {
        var thing = who.Find(film.Actor);
        var player = thing.Get<ClipPlayer>() ?? thing.Add<ClipPlayer>();
        if (!player.Clips.Exists(clip => clip.Name == keys))
            player.Clips.Add(PartsClip.Read(keys, keys));
        player.Stop();
        player.Play(keys);
    }
}

/// <summary>Turns eyes and head to something, or to the camera. If neither is given, they follow the pose again.</summary>
public class LookBeat : Beat
{
    public Role? at;
    public bool atCamera,
        overShoulder;

    public override void Play(Punchline film)
    {
        var figure = who.Find(film.Actor).InChildren<Figure>()!;
        figure.LooksAt = atCamera ? film.Lens?.Object : at?.Find(film.Actor);
        figure.LooksOverShoulder = overShoulder;
    }
}

/// <summary>Puts a palm or a sole on an object or a place, and keeps it there.
/// If neither is given, the limb follows the pose again.</summary>
public class ReachBeat : Beat
{
    public Bone limb;
    public Role? goal;

    /// <summary>The point to touch, in the object's own space.</summary>
    public Vector3 beside;

    /// <summary>If true, the palm or sole also turns with the object.
    /// A hand then points its fingers forwards and its thumb up.</summary>
    public bool turns;

    public float seconds;

    public override void Play(Punchline film)
    {
        var (thing, at) = goal is { IsPlace: true } ? (film.Object, goal.at) : (goal?.Find(film.Actor), beside);
        who.Find(film.Actor).InChildren<Figure>()!.Reaches(limb, thing, at, seconds, turns: turns);
    }
}

public class SoundBeat : Beat
{
    public string sound = "";
    public float volume = 1;

    /// <summary>If true, the sound comes out of a mouth, which moves in time with it.</summary>
    public bool isSpoken;

    /// <summary>If true, the chosen child makes the sound. The clip's name is then given without the name of the child.</summary>
    public bool isTheChilds;

    public override void Play(Punchline film)
    {
        var clip = AudioClip.Named(isTheChilds ? ChosenChild.Voice(sound) : sound);
        if (isSpoken && who.Find(film.Actor).InChildren<Speech>() is { } mouth)
            mouth.Say(clip);
        else if (film.Lens != null)
            Sound.Play(clip, volume * Punchline.Loudness);
        else
            Sound.PlayAt(clip, film.Actor.Position, volume * Punchline.Loudness);
    }
}

// -- objects

public class SwitchBeat : Beat
{
    public bool on;

    public override void Play(Punchline film) => who.Find(film.Actor).Active = on;
}

/// <summary>Moves an object or a character to a place: sliding, walking, or flying in an arc.</summary>
public class MoveBeat : Beat
{
    /// <summary>The destination, relative to the punchline's object, or to <see cref="onto"/> if that is set.</summary>
    public Vector3 to;

    public Role? onto;
    public float seconds;
    public Ease ease = Ease.Linear;

    /// <summary>How far the object rises above the straight line, in metres.</summary>
    public float arc;

    /// <summary>How far the object tumbles on the way, in degrees.</summary>
    public Vector3 spin;

    /// <summary>If true, the object faces the way it is going.</summary>
    public bool facesAhead;

    public override void Play(Punchline film)
    {
        var thing = who.Find(film.Actor);
        var goal = onto?.Find(film.Actor);
        Traces.Of(film.Actor).LetGo(thing);
        Tween.Stop(thing);
        thing.Active = true;
        var home = thing.Parent;
        var from = thing.Position;
        var turn = thing.Rotation;
        var way = (To() - from) with { Y = 0 };
        var ahead = facesAhead && way.Length() > 0.01f ? Turn.Towards(way) : turn;
        film.During(
            seconds,
            share =>
            {
                // If the object has been attached to something else in the meantime, it stays there.
                if (thing.Parent != home)
                    return;
                thing.Position = Vector3.Lerp(from, To(), Eases.At(ease, share)) + new Vector3(0, arc * 4 * share * (1 - share), 0);
                if (facesAhead)
                    thing.Rotation = Quaternion.Slerp(turn, ahead, share == 1 ? 1 : MathF.Min(1, share * seconds / 0.2f));
                else if (spin != default)
                    thing.Rotation = turn * Turn.Of(spin * share);
            }
        );

        Vector3 To() => goal != null ? goal.Position + to : film.Object.ToWorldPoint(to);
    }
}

public class TurnBeat : Beat
{
    /// <summary>Pitch, yaw and roll relative to the punchline's object.
    /// If <see cref="isAdded"/> is true, they are added to the current angles instead.</summary>
    public Vector3 angles;

    public bool isAdded,
        toCamera;

    /// <summary>If true, the turn is mirrored whenever the camera has chosen the mirrored view.</summary>
    public bool goesWithView;
    public float seconds;
    public Ease ease = Ease.InOutSine;

    public override void Play(Punchline film)
    {
        var thing = who.Find(film.Actor);
        var from = thing.Rotation;
        var turn = goesWithView && film.Lens is { IsMirrored: true } ? angles * new Vector3(1, -1, -1) : angles;
        var to =
            toCamera && film.Lens is { } lens
                ? Turn.Towards((lens.Position - thing.Position) with { Y = 0 })
                : film.Rotation * Turn.Of(turn);
        film.During(
            seconds,
            share =>
                thing.Rotation = isAdded ? from * Turn.Of(turn * Eases.At(ease, share)) : Quaternion.Slerp(from, to, Eases.At(ease, share))
        );
    }
}

public class SizeBeat : Beat
{
    public Vector3 size = Vector3.One;
    public float seconds;
    public Ease ease = Ease.OutBack;

    public override void Play(Punchline film)
    {
        var thing = who.Find(film.Actor);
        var from = thing.LocalScale;
        thing.Active = true;
        film.Resize(who, seconds, (thing, share) => thing.LocalScale = Vector3.Lerp(from, size, Eases.At(ease, share)));
    }
}

/// <summary>Squashes and stretches an object in turn, a little less each time.</summary>
public class WobbleBeat : Beat
{
    public float amount,
        seconds,
        timesASecond;

    public override void Play(Punchline film)
    {
        var before = Vector3.One;
        film.Resize(
            who,
            seconds,
            (thing, share) =>
            {
                var stretch = 1 + amount * (1 - share * share) * MathF.Sin(share * seconds * timesASecond * MathF.Tau);
                var now = new Vector3(1 / MathF.Sqrt(stretch), stretch, 1 / MathF.Sqrt(stretch));
                // Multiplies the size instead of setting it, because something else may be changing it at the same time.
                thing.LocalScale *= now / before;
                before = now;
            }
        );
    }
}

// -- lasting changes

/// <summary>Permanently attaches an object to a bone or to another object.</summary>
public class HangBeat : Beat
{
    public Role on = new();
    public Vector3 at,
        angles;

    /// <summary>If true, the object is attached where it is. Otherwise, it moves to <see cref="at"/>.</summary>
    public bool keepsPlace;

    public override void Play(Punchline film)
    {
        var thing = who.Find(film.Actor);
        Traces.Of(film.Actor).Hang(thing, on.Find(film.Actor));
        if (!keepsPlace)
        {
            thing.LocalPosition = at;
            thing.LocalAngles = angles;
        }
        thing.Active = true;
    }
}

public enum Stained
{
    All,
    Face,
    Clothes,
    Eyes,
}

/// <summary>Changes the look of a body or an object. The eyes change only if <see cref="part"/> asks for them.</summary>
public abstract class LookChange : Beat
{
    public Stained part;
    public float seconds;

    /// <summary>The material that replaces the body's or object's own.</summary>
    public Material? material;

    public override void Play(Punchline film)
    {
        var whole = who.Find(film.Actor);
        var body = whole.InChildren<Figure>();
        foreach (var model in whole.AllInChildren<Model>())
        {
            if (body != null && (model is not SkinnedModel || model.InParents<Figure>() != body || !Covers(model.Name)))
                continue;
            foreach (var own in Traces.Of(film.Actor).Redress(model, material))
                Change(film, own, isFace: model.Name == "Face");
        }
    }

    protected abstract void Change(Punchline film, Material own, bool isFace);

    bool Covers(string model) =>
        model switch
        {
            "LeftEye" or "RightEye" => part == Stained.Eyes,
            "Face" => part is Stained.Face or Stained.All,
            _ => part is Stained.Clothes or Stained.All,
        };
}

/// <summary>Colours a body or an object evenly, for a blush or a glow.</summary>
public class StainBeat : LookChange
{
    public Color color = Color.White;

    protected override void Change(Punchline film, Material own, bool isFace)
    {
        var from = own.Tint;
        film.During(seconds, share => own.Tint = from.Towards(color, share));
    }
}

/// <summary>Covers a body or an object with splashes, dust or frost. Skin and clothes still show between them.</summary>
public class DirtBeat : LookChange
{
    public Clinging kind;
    public Color color = Color.White;

    /// <summary>The fraction of the surface that is covered. A face gets less.</summary>
    public float covers = 0.5f;

    protected override void Change(Punchline film, Material own, bool isFace)
    {
        // Leaves more of a face free, so that its expression can still be seen.
        var most = isFace ? covers * 0.75f : covers;
        var dirt = own.Dirt = new()
        {
            Kind = kind,
            Color = color,
            Share = most * 0.6f,
        };
        film.During(seconds, share => dirt.Share = most * (0.6f + 0.4f * share));
    }
}

/// <summary>Calls a method of any component.</summary>
public class CallBeat : Beat
{
    public SceneEvent calls = new();

    /// <summary>The name of a method. It is called on the first component of the role's object that has it.</summary>
    public string operation = "";

    public object? argument;

    public override void Play(Punchline film)
    {
        calls.Invoke();
        if (operation == "")
            return;
        var whole = who.Find(film.Actor);
        var heard = whole
            .AllInChildren<Component>()
            .Select(c => new Call
            {
                Target = c,
                Operation = operation,
                Argument = argument,
            })
            .FirstOrDefault(call => call.Resolves);
        (heard ?? throw new InvalidOperationException($"No component on {whole.Path} has the operation \"{operation}\"")).Invoke();
    }
}
