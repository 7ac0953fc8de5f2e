/*
 * Lays out one AtomParticle for each letter on the board, in a layer that fills its parent. The
 * layer itself lets touches through, while the letters in it can still be touched.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { AtomBoard } from "../board/AtomBoard";
import type { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import { AtomParticle } from "./AtomParticle";

interface Props {
  board: AtomBoard;
  delegate: AtomBoardDelegate;
}

const { particleSize } = config.atom;

/** All letters. They come out of the nucleus. */
export const AtomParticles = observer(function AtomParticles({ board, delegate }: Props) {
  const { x, y } = board.origin.position;
  // Moves from the nucleus's centre to a letter's top left corner, so that the letter starts
  // centred on it. A later change has no effect on letters already shown.
  const start = { x: x - particleSize / 2, y: y - particleSize / 2 };
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {board.particles.map((particle) => (
        <AtomParticle key={particle.id} particle={particle} start={start} delegate={delegate} />
      ))}
    </View>
  );
});
