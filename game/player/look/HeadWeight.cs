using JoyStickNew;

/// <summary>Gives the player's head weight. It nods with every step, sinks when he lands, and leans the way he is going.
/// The view widens while he runs.</summary>
/// <remarks>The head hangs on a spring, so it follows sudden movements of the body with a slight delay.
/// It sits on the neck, between the body and the pivot that looks around.</remarks>
public class HeadWeight : Component
{
    const float Stiffness = 260,
        Damping = 19,
        FarthestSink = 0.15f,
        SteadySpeed = 3.9f;

    /// <summary>How far the eyes are below the top of the head, in metres.</summary>
    public float eyesBelowCrown = 0.1f;

    /// <summary>The downward speed that each step gives the head, in metres per second,
    /// and the fraction of the body's own changes of speed that the head feels.</summary>
    public float stepPush = 0.2f,
        bodyShare = 0.16f;

    /// <summary>How far the head sways to the side with each step, in metres, and how far it leans, in degrees.</summary>
    public float sway = 0.008f,
        lean = 0.5f;

    /// <summary>How much the view widens at full speed, in degrees.</summary>
    public float runWidens = 6;

    public Camera? eye;

    Walker? body;
    Controller3DExample? legs;
    Vector3 last,
        speed;
    float sink,
        sinkSpeed,
        side,
        wantedSide,
        usualView;

    protected override void OnStart()
    {
        body = InParents<Walker>();
        legs = InParents<Controller3DExample>();
        last = body?.Position ?? default;
        usualView = eye?.FieldOfView ?? 60;
        if (legs != null)
            legs.onStep += Step;
    }

    void Step()
    {
        sinkSpeed -= stepPush;
        wantedSide = wantedSide > 0 ? -sway : sway;
    }

    protected override void OnLateFrame()
    {
        if (!body.Exists() || Time.Delta <= 0)
            return;
        var now = (body.Position - last) / Time.Delta;
        last = body.Position;
        // Anything faster means that he has been moved elsewhere in an instant, which his head mustn't feel.
        if (now.Length() > 30)
            now = speed;

        sinkSpeed -= (now.Y - speed.Y) * bodyShare;
        speed = now;
        Swing(Time.Delta);
        if (now.X * now.X + now.Z * now.Z < 0.1f)
            wantedSide = 0;
        side += (wantedSide - side) * MathF.Min(1, 8 * Time.Delta);
        Object.LocalPosition = new(side, body.Height - eyesBelowCrown + sink, 0);
        if (eye.Exists())
            Lean(eye);
    }

    void Swing(float seconds)
    {
        sinkSpeed += (-Stiffness * sink - Damping * sinkSpeed) * seconds;
        sink = Math.Clamp(sink + sinkSpeed * seconds, -FarthestSink, FarthestSink);
    }

    void Lean(Camera eye)
    {
        var share = MathF.Min(1, 7 * Time.Delta);
        var aside = Vector3.Dot(speed, eye.Object.Right) / SteadySpeed;
        var roll = Turn.Signed(eye.Object.LocalAngles.Z);
        eye.Object.LocalAngles = new(0, 0, float.Lerp(roll, -lean * Math.Clamp(aside, -1, 1), share));
        var flat = (speed with { Y = 0 }).Length();
        eye.FieldOfView = float.Lerp(eye.FieldOfView, usualView + runWidens * Math.Clamp((flat - SteadySpeed) / 2.5f, 0, 1), share);
    }
}
