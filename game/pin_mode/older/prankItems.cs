namespace PullTheString;

/// <summary>A thing that lands in a character's hand.</summary>
public class prankItems : FallingObject
{
    protected override void Collided(Collision collision)
    {
        if (!isHandItem || collision.Other.Object.Layer != hitCharacter!.Object.Layer)
            return;
        Object.Destroy();
        hitCharacter.handItems[objID].Active = true;
    }
}
