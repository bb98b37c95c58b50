/// <summary>The pictures that the HUD's buttons change between.</summary>
public class HUDSprites
{
    /// <summary>What an empty pocket shows.</summary>
    public Picture? inventoryPrimitiveSprite;

    /// <summary>The crouch button shows what pressing it will do.</summary>
    public Picture? crouchStateSprite,
        standStateSprite;

    /// <summary>The button for the small picture of the teacher, off and on, and the same two while it is pressed.</summary>
    public Picture? toggleCamSimpleDisableSprite,
        toggleCamSimpleEnableSprite,
        ptoggleCamSimpleDisableSprite,
        ptoggleCamSimpleEnableSprite;
}
