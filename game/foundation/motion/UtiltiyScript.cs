/*
 * Gives events two simple calls that change the object they sit on: a push along its own up
 * direction through a physics body, and a turn given as text. The two share nothing but the
 * object; only the push uses the body, which is looked up or added on first use and then kept.
 */
using System.Globalization;

/// <summary>Lets events push and turn an object.</summary>
public class UtiltiyScript : Component
{
    public Body? rb;

    public void AddVerticalForce(float force)
    {
        rb ??= Get<Body>() ?? Object.Add<Body>();
        rb.Push(Object.Up * force);
    }

    /// <param name="angles">Three whole numbers such as "0,90,0".</param>
    public void AddExtraRotation(string angles)
    {
        var parts = angles.Split(',');
        foreach (var part in parts)
            Logger.Log(part);
        var turn = new Vector3();
        for (var i = 0; i < 3; i++)
        {
            // Fewer than three parts, or one that isn't a whole number, ends the call before the
            // object is touched. Parts after the third are ignored.
            if (i >= parts.Length || !int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out var angle))
            {
                Log.Warn($"{this} is told to turn by \"{angles}\"; it needs three whole numbers such as \"0,90,0\"");
                return;
            }
            turn[i] = angle;
        }
        // Sets the object's angles outright; the present ones are not added in.
        Object.Angles = Gloomhall_5.UtilityMethods.ClampedEulerAngles(turn);
    }
}
