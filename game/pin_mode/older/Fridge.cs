namespace PullTheString;

/// <summary>Pranks a character with the right tag by landing on him.</summary>
public class Fridge : FallingObject
{
    public string charTag = "";

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Tag == charTag)
            collision.Other.Get<Character>()?.action(true);
    }
}
