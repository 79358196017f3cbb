namespace Game;

// Who is here already when the world opens.
public sealed partial class MedicalRoom
{
    public void InitOfflinePutDownPatient()
    {
        if (FreeBed is { } bed) bed.PutDownPatient(CharacterManager.Instance.CreateCharacter(bed.Position, CharacterType.patient), bed.Position);
    }

    public void InitOfflinePatient()
    {
        if (FreeMat is { } mat) mat.StandPatient(CharacterManager.Instance.CreateCharacter(mat.Position, CharacterType.patient));
    }
}
