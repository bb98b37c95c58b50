namespace PullTheString;

/// <summary>Pranks whoever with the right tag it lands on.</summary>
public class Fridge : FallingObject
{
    public string charTag = "";

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Tag == charTag)
            collision.Other.Get<Character>()?.action(true);
    }
}
