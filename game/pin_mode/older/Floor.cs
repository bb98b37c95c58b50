namespace PullTheString;

/// <summary>Tells characters that they have landed. The gorilla also raises dust.</summary>
public class Floor : Component
{
    public SceneObject? onGroundPaticle;

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Get<Character>() is not { } landed)
            return;
        landed.isCharacterOnground = true;
        if (landed is NPC { npc: NPC.NPCtype.Gorilla })
            onGroundPaticle.Switch(true);
    }
}
