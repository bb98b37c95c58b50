/// <summary>Lets an event switch the sounds of outdoors on.</summary>
[Spare("SoundChange and ExitCollider change the sounds at the front door")]
public class EnvironmentSoundChange : Component
{
    public AudioSource? exteriorSound,
        interiorSound;

    public void OnAwake()
    {
        if (exteriorSound.Exists())
            exteriorSound.Object.Active = true;
    }
}
