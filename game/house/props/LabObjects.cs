/// <summary>Puts three punched cards into the five slots of the lab's bench at random, never two into the same slot.</summary>
public class LabObjects : Component
{
    /// <summary>
    /// Static, so all benches share it, and it stays true after this one is gone until other code
    /// resets it.
    /// </summary>
    public static bool oneCheck;

    [Required]
    public SceneObject card1 = null!,
        card2 = null!,
        card3 = null!;

    public SceneObject? Cover,
        gloves,
        mask;
    /// <summary>
    /// The slots are numbered from 1, so slot 4 is the entry at index 3.
    /// </summary>
    public SceneObject?[] cardPos = [];
    public int pos1,
        pos2,
        pos3;

    public void LabObjectsEnable()
    {
        int[] slots = [1, 2, 3, 4, 5];
        // Taking the first three of a shuffled list keeps the slots distinct without retries. If
        // the shuffle gives 4, 1, 5, 2, 3, the cards go to slots 4, 1 and 5, and 2 and 3 stay
        // empty.
        Chance.Shuffle(slots);
        pos1 = slots[0];
        pos2 = slots[1];
        pos3 = slots[2];
        Lay(card1, pos1);
        Lay(card2, pos2);
        Lay(card3, pos3);
        new[] { Cover, gloves, mask, card1, card2, card3 }.Switch(true);
        oneCheck = true;

        void Lay(SceneObject? card, int slot)
        {
            // If cardPos is too short or has a gap there, the card stays where it was, although
            // its pos field still names the slot.
            if (card.Exists() && cardPos.ElementAtOrDefault(slot - 1) is { } place)
                card.Position = place.Position;
        }
    }

    public void EnableCamera()
    {
        if (Object.ChildCount == 0)
            return;
        Object.Child(0).Active = true;
        Later(nameof(DisableCamera), 4);
    }

    /// <summary>
    /// Relies on the first child being there, which EnableCamera checks before it schedules this
    /// call.
    /// </summary>
    public void DisableCamera() => Object.Child(0).Active = false;

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            Object.Active = false;
    }
}
