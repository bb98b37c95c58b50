/// <summary>A fish that swims from place to place, and to food as soon as there is some.</summary>
public class PiranaMove : Component
{
    public float moveSpeed = 3;
    public SceneObject? character,
        CurrentRedirectPoint;
    public float timetoNextRedirect = 5;
    public bool redDirecting = true;
    public SceneObject?[] PiranaRedirects = [];

    protected override void OnStart()
    {
        // The first point serves until the repeated call draws one at random. An empty list gives
        // null, and the fish doesn't move.
        CurrentRedirectPoint = PiranaRedirects.FirstOrDefault();
        Every(nameof(PiranaRedirectsManipulation), 1, timetoNextRedirect);
    }

    protected override void OnFrame()
    {
        if (!character.Exists() || !CurrentRedirectPoint.Exists())
            return;
        var way = CurrentRedirectPoint.Position - character.Position;
        // Skips the turn when the fish is practically on the point, where there is no direction to
        // face.
        if (way.LengthSquared() > 1e-6f)
            character.Rotation = Quaternion.Slerp(character.Rotation, Turn.Towards(way), Math.Min(1, 3 * Time.Delta));
        // Moves on even then, always along its heading, so it passes the point and circles back
        // instead of stopping.
        character.Position += character.Forward * (moveSpeed * Time.Delta);
    }

    public void PiranaRedirectsManipulation()
    {
        // False once food has been found, which leaves the food as the goal.
        if (!redDirecting || PiranaRedirects.Length == 0)
            return;
        PiranaRedirects.Switch(false);
        CurrentRedirectPoint = Chance.Of(PiranaRedirects);
        CurrentRedirectPoint.Switch(true);
    }
}
