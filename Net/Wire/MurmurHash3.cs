using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Net;

/// <summary>The published hash of that name, in its form for 32 bits.</summary>
public static class MurmurHash3
{
    public static uint Hash(string text, uint seed)
    {
        var bytes = Encoding.UTF8.GetBytes(text).AsSpan();
        uint hash = seed;
        var rest = bytes;
        for (; rest.Length >= 4; rest = rest[4..])
        {
            hash ^= Mix(BinaryPrimitives.ReadUInt32LittleEndian(rest));
            hash = BitOperations.RotateLeft(hash, 13) * 5 + 0xe6546b64;
        }
        uint last = 0;
        for (int i = rest.Length; i-- > 0;) last = (last << 8) | rest[i];
        hash ^= Mix(last) ^ (uint)bytes.Length;
        hash = (hash ^ (hash >> 16)) * 0x85ebca6b;
        hash = (hash ^ (hash >> 13)) * 0xc2b2ae35;
        return hash ^ (hash >> 16);
    }

    private static uint Mix(uint block) => BitOperations.RotateLeft(block * 0xcc9e2d51, 15) * 0x1b873593;
}
