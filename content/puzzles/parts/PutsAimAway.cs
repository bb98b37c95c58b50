using static InLevel;

namespace Content.Puzzles;

/// <summary>Hides the crosshair, names and use buttons while he looks through a magnifying glass, so they don't cover the view.</summary>
sealed class PutsAimAway : Component
{
    int seen;

    static Gloomhall_5.InteractionWithView View => Hub.playerController!.interactionWithView;

    protected override void OnEnabled()
    {
        seen = View.layerContainingObjects;
        Aim(0);
    }

    protected override void OnDisabled() => Aim(seen);

    static void Aim(int layers)
    {
        View.layerContainingObjects = layers;
        Hub.mhud.crosshairImage.Object.Active = layers != 0;
    }
}
