namespace Game;

// Who is here already when the world opens.
public sealed partial class MedicalRoom
{
    public void InitOfflinePutDownPatient()
    {
        if (FreeBed is { } bed) bed.PutDownPatient(CreatePatient(bed.Position), bed.Position);
    }

    public void InitOfflinePatient()
    {
        if (FreeMat is { } mat) mat.StandPatient(CreatePatient(mat.Position));
    }
}
