/*
 * Puts the picture and tint selected by the shared house number on the renderer's material, at the
 * start and whenever ChangeBG is called.
 */
namespace PullTheString;

public record struct HouseBGData(Picture img, Color color);

/// <summary>Shows a room of the teacher's house behind the puzzle.</summary>
public class ChangeHouseBG : Component
{
    public HouseBGData[] houseBackgrounds = [];

    [Required]
    public Model renderer = null!;
    public int spriteIndex;

    protected override void OnStart() => ChangeBG();

    public void ChangeBG()
    {
        spriteIndex = Utilities.currentHouseBG;
        if (spriteIndex < 0 || spriteIndex >= houseBackgrounds.Length)
        {
            // With three backgrounds, 3 is out of range: the shared number becomes 0 and the
            // material stays as it is.
            Utilities.currentHouseBG = 0;
            return;
        }
        var shown = renderer.OwnMaterial();
        shown.Picture = houseBackgrounds[spriteIndex].img;
        shown.Tint = houseBackgrounds[spriteIndex].color;
    }
}
